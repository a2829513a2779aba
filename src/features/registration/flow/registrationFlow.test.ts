/*
 * Tests the registration flow as a pure state machine, and the request builders against the
 * spelling of four markets. `play` feeds a list of events through `react`, starting from a fresh
 * state, and returns the end state with the last task asked for. The tables below combine small
 * event builders into stories and compare the outcome, so no screen, network or timer is involved.
 */
import { CountrySiteId } from '@/config/markets';

import { identityRequest, phoneFirstRequest, phoneRequest } from './checkRequests';
import { type RegistrationEvent, type RegistrationRules, react, registrationStart } from './registrationFlow';

/**
 * Rules are all off unless `changes` turns one on, and the same rules serve both the start state
 * and each event.
 */
function play(events: RegistrationEvent[], changes: Partial<RegistrationRules> = {}) {
  const rules = { isPhoneFirst: false, hasCallCenter: false, checksEnrolment: false, ...changes };
  let state = registrationStart(rules);
  const done: string[] = [];
  for (const event of events) {
    // `react` returns the next state followed by any number of tasks. The tasks are recorded but
    // not carried out, so the answer to a request has to be given as an event of its own.
    const [next, ...tasks] = react(state, event, rules);
    state = next;
    // Reports are flattened to text and other tasks to their name. A refusal with code 103 thus
    // reads "ValidateTaxID: Registered103".
    done.push(...tasks.map(task => (task.do === 'report' ? `${task.about}: ${task.text}` : task.do)));
  }
  // `last` is the last task of the whole run, not of the last event, and it is undefined if no
  // event led to a task.
  return { ...state, last: done.at(-1) };
}

const ok = { success: true, errorCode: '' };
/**
 * The message "No" shows up in a report when the flow has no wording of its own: code 114 ends as
 * "ValidateMobileNumber: No114".
 */
const refused = (errorCode: string) => ({ success: false, errorCode, msg: 'No' });
const failure = (code: string) => ({ popup: { kind: 'failure', code } });
/**
 * This builder and the next three default to an accepted answer, so `identity()` is a known shop
 * and `identity(refused('100'))` an unknown one.
 */
const identity = (result = ok): RegistrationEvent => ({ type: 'identityChecked', taxId: 'T', result });
const phone = (result = ok): RegistrationEvent => ({ type: 'phoneChecked', phone: '555', result });
const pair = (result = ok): RegistrationEvent => ({ type: 'pairChecked', phone: '555', result });
const account = (result = ok): RegistrationEvent => ({ type: 'accountAnswered', result });
const mail = (result: boolean | string): RegistrationEvent => ({ type: 'mailCodeSent', result });
const back: RegistrationEvent = { type: 'wentBack' };
const proved: RegistrationEvent = { type: 'codeAccepted' };
/**
 * A second attempt with a different phone, 556 instead of 555, used to see what a new try clears.
 */
const again: RegistrationEvent = { type: 'pairEntered', values: { id: 'T', phoneNumber: '556' } };
const phoneFirst = { isPhoneFirst: true };

/**
 * Each row holds a name, the events, the part of the end state that matters and, if needed,
 * changed rules. The story about another shop has no second `storesFound`: the list with store 1
 * must be emptied when the code is accepted again, or the old shop would remain after a failed
 * look-up.
 */
const cases: [string, RegistrationEvent[], object, Partial<RegistrationRules>?][] = [
  ['a known shop', [identity()], { registrationStep: 2, taxId: 'T' }],
  [
    'a registered shop',
    [identity(refused('103'))],
    { ...failure('103'), isUserAlreadyRegistered: true, last: 'ValidateTaxID: Registered103' },
  ],
  [
    'an unknown shop',
    [identity(refused('100'))],
    { ...failure('100'), registrationStep: 1, last: 'ValidateTaxID: Profile does not exists100' },
  ],
  ['no word on the shop', [identity(refused(''))], { ...failure(''), isUserAlreadyRegistered: false }],
  ['its phone', [phone()], { codeSentTo: 'phone', phoneNumber: '555' }],
  [
    'a locked phone',
    [phone(refused('110'))],
    { isCodeLocked: true, phoneNumber: '555', last: 'ValidateTaxID: Registered110' },
  ],
  [
    'another phone',
    [phone(refused('110')), phone(refused('114'))],
    { ...failure('114'), isCodeLocked: false, last: 'ValidateMobileNumber: No114' },
  ],
  ['no word on the phone', [phone(refused(''))], { ...failure(''), phoneNumber: '' }],
  ['a pair', [again, pair()], { codeSentTo: 'phone', taxId: 'T' }, phoneFirst],
  ['no pair by tax id', [pair(refused('121'))], { ...failure('121'), wayOut: 'help' }],
  ['no pair by customer id, then another try', [pair(refused('134')), again], { wayOut: undefined }],
  ['the call centre stays on offer', [pair(refused('121')), again], { wayOut: 'callCenter' }, { hasCallCenter: true }],
  ['a registered pair', [pair(refused('124'))], { ...failure('124'), isUserAlreadyRegistered: true }],
  ['a locked pair', [pair(refused('110'))], { isCodeLocked: true, phoneNumber: '555' }],
  ['no word on the pair', [pair(refused(''))], failure('')],
  ['the call centre was asked', [{ type: 'callCenterAnswered', result: ok }], { popup: { kind: 'callCenterAsked' } }],
  ['it was not', [{ type: 'callCenterAnswered', result: refused('') }], failure('')],
  ['a code by mail', [phone(), { type: 'mailPreferred' }, mail(true)], { registrationStep: 3, codeSentTo: 'mail' }],
  ['locked mails', [mail('locked')], { isCodeLocked: true }],
  ['no mail', [mail(false)], failure('')],
  ['back from the details passes the mail step', [{ type: 'mailPreferred' }, proved, back], { registrationStep: 2 }],
  ['back from the password', [{ type: 'detailsEntered', details: {} }, back], { registrationStep: 4 }],
  ['back from the phone', [identity(), back], { registrationStep: 1 }],
  ['back from the first step', [back], { registrationStep: 2, last: 'leave' }, phoneFirst],
  [
    'another shop after the way back, whose look-up fails',
    [proved, { type: 'storesFound', stores: [{ storeId: '1' }] }, back, proved],
    { storeList: [] },
  ],
  ['a refused account', [account(refused('119'))], failure('119')],
  [
    'papers to be checked',
    [account(), { type: 'popupClosed' }],
    { last: 'openLandingPage' },
    { checksEnrolment: true },
  ],
];

// Turned into objects because `$name` in a title is filled from a property of the row.
test.each(cases.map(([name, events, end, rules]) => ({ name, events, end, rules })))(
  '$name',
  ({ events, end, rules }) => {
    // Compares just the keys named in the row, so a change in any other part of the state goes
    // unnoticed here.
    expect(play(events, rules)).toMatchObject(end);
  },
);

// Events that must not open a popup: account refusals with these codes, an accepted account, and
// the three kinds of lock. Each row is an object, not an array, so it arrives whole as `event`.
test.each([
  ...['127', '128', '129', '132', ''].map(code => account(refused(code))),
  account(),
  phone(refused('110')),
  pair(refused('110')),
  mail('locked'),
])('no popup after %j', event => {
  expect(play([event]).popup).toBeUndefined();
});

// Pressing `selectAll` ticks all three; unticking SMS afterwards also removes `selectAll` but
// leaves push notifications on. Ticking both channels one by one sets `selectAll` as well. In the
// last row the first `selectAll` completes the set and the second clears it.
test.each([
  [['selectAll'], [true, true, true]],
  [
    ['selectAll', 'smsNotification'],
    [false, true, false],
  ],
  [
    ['smsNotification', 'pushNotification'],
    [true, true, true],
  ],
  [
    ['smsNotification', 'selectAll', 'selectAll'],
    [false, false, false],
  ],
] as const)('marketing consents after %j', (presses, [selectAll, pushNotification, smsNotification]) => {
  // The closing `back` shows that the consents survive a step back.
  const { consent } = play([...presses.map(pressed => ({ type: 'consentChanged', pressed }) as const), back]);
  expect(consent).toEqual({ selectAll, pushNotification, smsNotification });
});

// Columns: the market, its identity request, what the phone request adds to the user fields, and
// what the pair request adds.
test.each([
  ['Colombia', { taxId: 'P', erpId: 'S' }, { mobileNumber: '5', erpID: 'S' }, { taxID: 'P' }],
  ['Poland', { taxId: 'P', erpId: 'S' }, { taxId: 'P', erpId: 'S' }, { taxID: 'P' }],
  ['Thailand', { erpID: 'P', invoiceNumber: 'I' }, { erpID: 'P' }, { erpID: 'P' }],
  ['Chile', { taxId: 'P', erpId: 'S' }, { erpID: 'S', taxId: 'P', phoneNumber: '5' }, { erpID: 'P' }],
] as const)('the requests of %s', (market, ofShop, ofPhone, ofPair) => {
  const site = CountrySiteId[market];
  const user = { userIdType: 'Phone', userId: '5@x' };
  // All three numbers are supplied, and the exact comparison shows that one is left out: Thailand
  // drops the SAP number, the others the invoice number.
  expect(identityRequest(site, { personalId: 'P', sapNumber: 'S', invoiceNumber: 'I' })).toEqual(ofShop);
  expect(phoneRequest(site, ofShop, '5', '@x')).toEqual({ ...user, ...ofPhone });
  expect(phoneFirstRequest(site, { id: 'P', phoneNumber: '5' }, '@x')).toEqual({
    ...user,
    mobileNumber: '5',
    ...ofPair,
  });
});
