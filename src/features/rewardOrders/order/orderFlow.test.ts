/*
 * Checks the order flow as a pure function: `run` feeds it a list of events from 'editing' on and
 * gathers the tasks of each turn without carrying them out. The constants build on each other,
 * from a press through a reservation to an open payment page, so a case lists only what differs.
 * The table compares the last step and the order of tasks by type; the tests below it look at what
 * a task or state contains.
 */
import { type OrderEvent, type OrderState, type OrderTask, orderFlow } from './orderFlow';

const pressed = (more: Partial<Extract<OrderEvent, { type: 'pressed' }>> = {}): OrderEvent => ({
  type: 'pressed',
  choices: { beneficiary: {} },
  withTopUp: false,
  ...more,
});
/**
 * The number comes as 7 and leaves as the text '7', which later events and tasks carry.
 */
const taken = { success: true, data: { Internal: [{ orderNumber: 7 }] } };
const refused = { success: false, data: { errorCode: 409 } };
/**
 * Called without an outcome it stands for an empty bag.
 */
const answered = (outcome?: typeof taken | typeof refused | { success: true; data: object }): OrderEvent => ({
  type: 'answered',
  outcome,
});
const withCardTerms = pressed({ choices: { beneficiary: {}, termsAccepted: [{ contentId: 'card' }] } });
const withTopUp = pressed({ withTopUp: true });
const reserved = [withTopUp, answered(taken)];
const unpaid = { type: 'readBack', orderNumber: '7', detail: {} } as const;
const onPage: OrderEvent[] = [...reserved, unpaid];
const pageLost: OrderEvent = { type: 'pageLost' };
/**
 * Has an effect only while editing: it takes the place of the press, and the flow goes straight to
 * reading the order back.
 */
const resumed: OrderEvent = { type: 'resumed', orderNumber: '7', points: 250 };
const paid: OrderEvent = { type: 'paymentEnded', outcome: { success: true, data: { status: 'success' } } };
const declined: OrderEvent = { type: 'paymentEnded', outcome: { success: false, data: { status: 'failed' } } };
const cancelled: OrderEvent = { type: 'cancelled' };

function run(events: OrderEvent[]) {
  let state: OrderState = { step: 'editing' };
  const tasks: OrderTask[] = [];
  for (const event of events) {
    const turn = orderFlow(state, event);
    state = turn.state;
    tasks.push(...turn.tasks);
  }
  return { state, tasks };
}

/**
 * What follows a refusal: there is no reservation to give back, so no 'update'.
 */
const renewed = 'noteErrors reloadPoints reloadCatalogue';
/**
 * What gives a reservation back; 'update' comes first, since the points are free only after it.
 */
const freed = 'update reloadPoints reloadCatalogue';

// With a page that is lost each time, the losses go from 0 to 1, which is below 2 and opens the
// page again, then to 2, which fails. No 'update' follows there, nor for an order gone on with in
// vain, as both count as resumed and may have been paid.
test.each<[string, OrderEvent[], OrderState['step'], string]>([
  ['taken', [pressed(), answered(taken)], 'succeeded', 'place reloadCatalogue'],
  ['a double tap, and back', [pressed(), pressed(), cancelled], 'placing', 'place'],
  ['refused', [pressed(), answered(refused)], 'failed', `place ${renewed}`],
  [
    'refused and closed',
    [pressed(), answered(refused), { type: 'popupClosed' }],
    'left',
    `place ${renewed} openCatalogue`,
  ],
  ['an empty bag', [withTopUp, answered()], 'left', 'place openCatalogue'],
  ['card terms wait for the account', [withCardTerms, answered(taken)], 'placing', 'place reloadAccount'],
  [
    'card terms',
    [withCardTerms, answered(taken), { type: 'accountReloaded', outcome: taken }],
    'succeeded',
    'place reloadAccount reloadCatalogue',
  ],
  ['no value of a point', [pressed({ obstacle: 'noPointValue' })], 'failed', 'reloadCatalogue'],
  ['no payment page', [pressed({ obstacle: 'noPaymentPage' })], 'failed', ''],
  ['not reserved', [withTopUp, answered(refused)], 'failed', `place ${renewed}`],
  ['reserved without a number', [withTopUp, answered({ success: true, data: {} })], 'failed', `place ${renewed}`],
  ['not read back', [...reserved, { type: 'readBack', orderNumber: '7' }], 'failed', `place readBack ${freed}`],
  ['gone on with', [resumed, pressed(), { type: 'readBack', orderNumber: '7', detail: {} }], 'paying', 'readBack'],
  ['gone on with in vain', [resumed, { type: 'readBack', orderNumber: '7' }], 'failed', 'readBack'],
  [
    'paid before it was gone on with',
    [resumed, { type: 'readBack', orderNumber: '7', detail: {}, paid: taken.data }],
    'succeeded',
    'readBack emptyBag reloadCatalogue',
  ],
  ['a lost page, unpaid', [...onPage, pageLost, unpaid], 'paying', 'place readBack readBack'],
  [
    'a lost page, paid',
    [...onPage, pageLost, { ...unpaid, paid: taken.data }],
    'succeeded',
    'place readBack readBack emptyBag reloadCatalogue',
  ],
  [
    'a page that is lost each time',
    [...onPage, pageLost, unpaid, pageLost, unpaid],
    'failed',
    'place readBack readBack readBack',
  ],
  [
    'paid, whatever follows',
    [...onPage, paid, declined, cancelled],
    'succeeded',
    'place readBack emptyBag update reloadCatalogue',
  ],
  ['declined, whatever follows', [...onPage, declined, paid], 'failed', `place readBack noteErrors ${freed}`],
  [
    'cancelled, whatever follows',
    [...onPage, cancelled, cancelled, paid],
    'left',
    `place readBack openCatalogue ${freed}`,
  ],
])('%s', (_, events, step, calls) => {
  const { state, tasks } = run(events);
  expect([state.step, tasks.map(({ type }) => type).join(' ')]).toEqual([step, calls]);
});

test.each([
  [paid, { status: 'success' }, true],
  [declined, { status: 'failed' }, false],
  [cancelled, {}, false],
])('the update after %j', (end, payment, isPaid) => {
  // The paid and the declined case hand on the page's own data, and the cancelled one an empty
  // object.
  expect(run([...onPage, end]).tasks).toContainEqual({ type: 'update', orderNumber: '7', payment, isPaid });
});

// Both ways into a refusal, with a top-up and without, must keep the code that placeOrderFailure
// reads.
test.each([pressed(), withTopUp])('a refusal keeps its code for the popup', press => {
  expect(run([press, answered(refused)]).state).toEqual({ step: 'failed', response: { errorCode: 409 } });
});
