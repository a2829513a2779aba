/*
 * Runs the three gateway actions through the shared loader checks, then exercises CardPage in both
 * directions. Scripts that it sends are run in a fresh context with mock functions; messages from
 * the page go in through hear as JSON, each with an origin. Time is faked, so a confirmation
 * without an answer ends only when a test advances the clock.
 */
import { runInNewContext } from 'node:vm';

import { paymentTrace } from '@/api/clients/paymentTrace';
import { testLoaders } from '@/testing/loaderTables';

import { paymentCheckoutAction, paymentConfigAction, paymentCustomerAction } from './actions';
import { CardPage, PAGE_PATIENCE } from './cardPage';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const gateway = 'https://payments.test/payments';

testLoaders([
  {
    name: "the gateway's keys",
    load: api => api(paymentConfigAction, { applicationName: 'dalvero' }),
    address: `${gateway}/config`,
    isSentAgain: true,
    answer: { publishableKey: 'pk' },
  },
  {
    name: 'the customer',
    load: api => api(paymentCustomerAction),
    address: `${gateway}/customer`,
    isSentAgain: true,
    answer: { clientSecret: 's' },
  },
  {
    name: 'an authorisation',
    load: api => api(paymentCheckoutAction, { totalAmount: 1, currency: 'mxn', confirmationTokenId: 't' }),
    address: `${gateway}/checkout`,
    answer: { clientSecret: 's', paymentId: 'pi' },
  },
]);

describe('the talk with the page', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const own = 'https://pay.example';
  const billing = { name: 'Ana', country: 'MX' };

  function talk(shownOrigin = own) {
    const functions = { getConfirmationToken: jest.fn(), validateElements: jest.fn() };
    // The script sees just these two functions and location.origin. shownOrigin is where the page
    // really stands, which may differ from the address that CardPage was made with.
    const page = new CardPage(`${own}/form`, script =>
      runInNewContext(script, { ...functions, location: { origin: shownOrigin } }),
    );
    const listener = {
      onReady: jest.fn(),
      onHeight: jest.fn(),
      onCardChosen: jest.fn(),
      onConfigurationError: jest.fn(),
      onNoise: jest.fn(),
    };
    const post = (eventName: string, eventData: unknown, origin = own) =>
      page.hear({ origin, data: JSON.stringify({ eventName, eventData }) }, listener);
    const token = (id: string, origin?: string) =>
      post('stripe.confirmationToken', { confirmationToken: { id } }, origin);
    return { page, post, token, listener, ...functions };
  }

  test('a name arrives as it was typed, and runs nothing', () => {
    const { page, getConfirmationToken } = talk();
    // Holds both kinds of quote, a backslash, a line break and a closing script tag. Put into the
    // script unescaped, it could end the string early and run the throw.
    const name = `O'Neil "\\"}); throw 1; //\n</script>`;
    page.confirm({ ...billing, name });
    expect(getConfirmationToken.mock.calls[0][0].payment_method_data.billing_details.name).toBe(name);
  });

  test('another origin is neither heard nor told anything', async () => {
    // Begins with the whole of the own origin, so a comparison by prefix would let it pass; only
    // equality tells the two apart.
    const foreign = 'https://pay.example.test';
    const { page, post, token, getConfirmationToken } = talk(foreign);
    const confirmed = page.confirm(billing);
    token('stolen', foreign);
    post('uuid', 'theirs', foreign);
    // Moves the clock before the await, which would otherwise hang on a faked timer.
    jest.advanceTimersByTime(PAGE_PATIENCE);
    expect(await confirmed).toBeUndefined();
    expect(paymentTrace.randomUUID).toBeUndefined();
    expect(getConfirmationToken).not.toHaveBeenCalled();
  });

  test('a token counts only while a confirmation waits, and once', async () => {
    const { page, token } = talk();
    token('early');
    const first = page.confirm(billing);
    token('a');
    token('late');
    const second = page.confirm(billing);
    // The ids a and late were heard before and must not settle the second confirmation, although
    // it is waiting; b is new and does. That late was ignored when it first came makes no
    // difference.
    for (const id of ['a', 'late', 'b']) token(id);
    expect([await first, await second]).toEqual(['a', 'b']);
  });

  // An error outweighs a token beside it, a token needs an id, and null is survived. The clock is
  // not advanced, so such an answer ends the wait at once.
  test.each([[{ error: { message: 'No' }, confirmationToken: { id: 'a' } }], [{ confirmationToken: {} }], [null]])(
    '%j is no token',
    async answer => {
      const { page, post } = talk();
      const confirmed = page.confirm(billing);
      post('stripe.confirmationToken', answer);
      expect(await confirmed).toBeUndefined();
    },
  );

  test('a saved card has a country; a fault needs an error', () => {
    const { page, post, listener } = talk();
    // With MX the name Ana is passed on; with an empty country the listener gets undefined, for no
    // saved card.
    for (const country of ['MX', '']) {
      post('stripe.event.change', {
        value: { payment_method: { billing_details: { name: 'Ana', address: { country } } } },
      });
    }
    // A configuration error without an error in it, and data that is not JSON, both count as
    // noise: two in all, and no fault.
    post('stripe.configuration.error', {});
    page.hear({ origin: own, data: '<html>' }, listener);
    expect(listener.onCardChosen.mock.calls).toEqual([['Ana'], [undefined]]);
    expect([listener.onConfigurationError.mock.calls.length, listener.onNoise.mock.calls.length]).toEqual([0, 2]);
  });
});
