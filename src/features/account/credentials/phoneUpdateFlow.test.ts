/*
 * Replays lists of named events through the reducer from its start state and compares the outcome.
 * `toMatchObject` looks only at the properties a row names, so each row states just what matters
 * to it.
 */
import { type PhoneUpdateEvent, phoneUpdateFlow, phoneUpdateStart } from './phoneUpdateFlow';

/**
 * `satisfies` checks each event against the type yet keeps the keys, so a misspelt name in the
 * table fails to compile.
 */
const events = {
  sent: { type: 'codeRequested', to: '555', window: 'code' },
  mailed: { type: 'codeRequested', to: 'a@b.cd', window: 'code' },
  refused: { type: 'codeRequested', to: '666', window: 'failure' },
  locked: { type: 'codeRequested', to: '777', window: 'locked' },
  closed: { type: 'codeDialogClosed' },
  byMail: { type: 'mailChosen' },
  accepted: { type: 'codeAccepted' },
  changed: { type: 'numberChanged' },
  dismissed: { type: 'popupClosed' },
} satisfies Record<string, PhoneUpdateEvent>;

// Take `sent, closed, refused, dismissed`: the first stores 555, the second closes the code
// window, the third opens `failure` without storing 666, and the last clears it, leaving 555. A
// request that arrives after `accepted` changes nothing.
test.each<[(keyof typeof events)[], object]>([
  [['sent'], { step: 1, open: 'code', phoneNumber: '555' }],
  [['locked'], { step: 1, open: 'locked', phoneNumber: '' }],
  [['locked', 'closed'], { step: 1, open: undefined }],
  [['refused', 'closed'], { step: 1, open: 'failure' }],
  [['sent', 'closed', 'refused', 'dismissed'], { step: 1, open: undefined, phoneNumber: '555' }],
  [['sent', 'byMail', 'mailed'], { step: 2, open: 'code', phoneNumber: '555', userEmail: 'a@b.cd' }],
  [['sent', 'byMail', 'refused'], { step: 2, open: 'failure', userEmail: '' }],
  [['sent', 'accepted', 'refused'], { step: 3, open: undefined }],
  [['sent', 'byMail', 'mailed', 'accepted', 'changed'], { step: 3, open: 'success', phoneNumber: '555' }],
])('%j leads to %j', (names, state) => {
  expect(names.map(name => events[name]).reduce(phoneUpdateFlow, phoneUpdateStart)).toMatchObject(state);
});
