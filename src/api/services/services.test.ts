/** @jest-environment node */

import { paymentTrace } from '@/api/clients/paymentTrace';
import { getApiResponseRef } from '@/api/clients/sessionCheck';
import { startBackEnd } from '@/api/clients/testBackEnd';
import { noBody, outcome } from '@/api/outcome';
import type { RequestConfig } from '@/api/types';

import { AccountAPI } from './AccountAPI';
import { AuthAPI } from './AuthAPI';
import { CustomerServiceApi } from './CustomerServiceApi';
import { ContentAPI } from './content';
import { GrowthBookFeaturesAPI } from './flags';
import { NotificationAPI } from './NotificationAPI';
import { OrderAPI } from './OrderAPI';
import { OrderDeliveryEstimateApi, OrderEstimatedPointsApi } from './orderPreparation';
import { RewardAPI } from './RewardAPI';
import { StripeAPI } from './StripeAPI';
import { TargetAPI } from './TargetAPI';

/**
 * Filled in `beforeAll`, since starting is asynchronous. The table below is built before that, so
 * its rows hold functions that receive a configuration later.
 */
let backEnd: Awaited<ReturnType<typeof startBackEnd>>;

beforeAll(async () => {
  backEnd = await startBackEnd();
});
// Sets the answer back to an empty success, because some tests replace it and the back end is
// shared by all of them.
beforeEach(() => {
  backEnd.answerWith({ status: 200, body: {} });
  // Empties the same array in place, so that indexes and counts start at zero in each test.
  backEnd.requests.length = 0;
});
// The promise is returned, so Jest waits until the back end has stopped.
afterAll(() => backEnd.stop());

/**
 * The two agreeing states of the switches; here the BFF is the source, in `bothOff` the main back
 * end. The disagreeing case has a test of its own below.
 */
const bothOn = { isWMRNotificationEnabled: true, wmrNotifications: true };
const bothOff = { isWMRNotificationEnabled: false, wmrNotifications: false };

// Each row pairs the one request expected, as method, path and body, with the call that should
// cause it. The expected text doubles as the test's name. The version or service at the start of
// the path shows which back end was picked.
test.each<[string, (configuration: RequestConfig) => Promise<unknown>]>([
  // Whatever a user types stays one value.
  ['GET /v1/auth/verifyUserId?userId=ana%2B1@shop.pl', c => AuthAPI.verifyUserId('ana+1@shop.pl', c)],
  ['GET /v1/auth/verifyUserId?userId=a%26storeId%3D1%23%20%C5%BC', c => AuthAPI.verifyUserId('a&storeId=1# ż', c)],
  ['GET /v1/points/..%2Faccount%3Fx', c => RewardAPI.getPoints({ storeId: '../account?x' }, c)],

  ['GET /v2/account?skipCache=false', c => AccountAPI.getAccount({ skipCache: false }, c)],
  ['GET /bff/credit-management?payerId=P%207', c => AccountAPI.getCreditManagementData({ payerId: 'P 7' }, c)],
  ['GET /v1/auth/stores?mobile=551', c => AuthAPI.getStoreData({ type: 'mobile', mobile: 551 }, c)],
  ['GET /v1/auth/stores?taxId=7', c => AuthAPI.getStoreData({ type: 'tax', taxId: 7 }, c)],
  ['GET /v1/auth/stores?mobile=5&taxId=7', c => AuthAPI.getStoreData({ mobile: 5, taxId: 7, isCountryDO: true }, c)],
  ['GET /v1/auth/stores?customerId=9&type=tax', c => AuthAPI.getStoreData({ customerId: 9, type: 'tax' }, c)],
  ['POST /v1/auth/validateTaxId {"invoiceNumber":""}', c => AuthAPI.validateProfile({ invoiceNumber: '' }, c)],
  ['POST /v1/auth/validateProfile {"phone":"5"}', c => AuthAPI.validateUserProfile({ phone: '5' }, c)],
  [
    'POST /v1/auth/validateInvoiceNumber {"invoiceNumber":"8"}',
    c => AuthAPI.validateUserProfile({ invoiceNumber: '8' }, c),
  ],
  ['GET /v1/content?storeId=100', c => ContentAPI.getAllContentWithStorID(c, [])],
  ['GET /v1/content?storeId=100&tags[]=Promotions', c => ContentAPI.getAllContentWithStorID(c, ['Games'])],
  ['GET /v1/content?plainText=true&&tags[]=Legal%20Policy', c => ContentAPI.getContentDataByTag('Legal Policy', c)],
  ['GET /v1/notification/sentMessages', c => NotificationAPI.getNotificationList(bothOff, c)],
  ['GET /bff/wmr-service?storeId=100', c => NotificationAPI.getNotificationList(bothOn, c)],
  [
    'POST /bff/wmr-service/processRead {"notificationID":"17","isWMRNotificationEnabled":true,"wmrNotifications":true}',
    c => NotificationAPI.setNotificationStatus({ notificationID: 17, ...bothOn }, c),
  ],
  ['POST /v2/order [{"id":1}]', c => OrderAPI.submitOrder({ request: [{ id: 1 }] }, c)],
  ['POST /bff/orders [{"id":1}]', c => OrderAPI.submitOrder({ request: [{ id: 1 }], isBFFEnabled: true }, c)],
  [
    'GET /v2/order/deliveryEstimate?storeId=12&routeTypeId=3',
    c => OrderDeliveryEstimateApi.getDeliveryEstimate(c, { storeId: '12', routeTypeId: 3 }),
  ],
  [
    'GET /bff/delivery-services?storeId=12',
    c => OrderDeliveryEstimateApi.getDeliveryEstimate(c, { storeId: '12', routeTypeId: 3 }, true),
  ],
  [
    'GET /v2/order/rewardsEstimatedPoints?internalTotalPrice=10.5&externalTotalPrice=0&productIds=7,9',
    c => OrderEstimatedPointsApi.getEstimatedPoints(c, 10.5, 0, [7, 9]),
  ],
  [
    'GET /v2/order/rewardsEstimatedPoints?internalTotalPrice=10.5&externalTotalPrice=null&productIds=',
    c => OrderEstimatedPointsApi.getEstimatedPoints(c, 10.5, null),
  ],
  ['GET /v1/locations?city=7', c => RewardAPI.getLocations({ city: 7 }, c)],
  ['POST /v1/targets/5/8', c => TargetAPI.setJoinCampaign(c, { storeId: 5, targetId: 8 })],

  [
    'POST /support/app/register/42?apiVersion=v1.0 {"name":"Ana"}',
    c => CustomerServiceApi.generateIDPV(c, { customerId: 42 }, { name: 'Ana' }),
  ],
  [
    'GET /support/app/tickets?apiVersion=v1.0&page=1',
    c => CustomerServiceApi.listTickets({ apiVersion: 'v2', page: 1 }, c),
  ],
  ['GET /experiments/api/features/client', c => GrowthBookFeaturesAPI.getFeatureFlags(c)],
  ['GET /payments/payments/config?application=order', c => StripeAPI.config(c, { applicationName: 'order' })],
  ['POST /payments/payments/customer {"id":1}', c => StripeAPI.customer(c, { data: { id: 1 } })],
])('%s', async (expected, call) => {
  // A configuration is asked for in every row, because some operations write a new target into the
  // one they get.
  await call(backEnd.configuration());
  // A request without a body would leave a space at the end, which `trim` removes; rows without a
  // body therefore end with the path.
  const sent = backEnd.requests.map(({ method, path, body }) => `${method} ${path} ${body}`.trim());
  // Comparing the whole list also fails when a call sends nothing or sends twice.
  expect(sent).toEqual([expected]);
});

// The empty string alone would not prove that nothing was sent, so the list of requests is checked
// as well.
test('no notifications are asked for while experiment and market disagree', async () => {
  const params = { isWMRNotificationEnabled: false, wmrNotifications: true };
  expect(await NotificationAPI.getNotificationList(params, backEnd.configuration())).toBe('');
  expect(backEnd.requests).toEqual([]);
});

// The order goes first because it must leave the object equal to the copy; the account load that
// follows changes it for good.
test('an account load changes its configuration, an order does not', async () => {
  const configuration = backEnd.configuration();
  // A shallow copy is enough: the changes looked for are replaced top-level fields.
  const before = { ...configuration };
  await OrderAPI.submitOrder({ request: [], isBFFEnabled: true }, configuration);
  expect(configuration).toEqual(before);
  await AccountAPI.getAccount({}, configuration);
  // Exactly two fields may differ: the address, now that of version 2, and the emptied store.
  expect(configuration).toEqual({ ...before, API_URL: before.API_URL_V2, STOREID: '' });
  // Index 1 is the account load, the order being at 0. Node gives header names in lower case,
  // hence `storeid`.
  expect(backEnd.requests[1]?.headers).not.toHaveProperty('storeid');
});

// Compares the headers of two calls, one before a trace exists and one after it is set.
test('the payment gateway learns country and trace', async () => {
  const gatewayHeaders = async (changes: Partial<RequestConfig>) => {
    await StripeAPI.config(backEnd.configuration(changes), { applicationName: 'order' });
    // `at(-1)` picks the request just sent, as both calls land in the same list. The fallback to
    // an empty object keeps the destructuring from throwing if nothing arrived.
    const { country, requesttraceid, authorization } = backEnd.requests.at(-1)?.headers ?? {};
    return { country, requesttraceid, authorization };
  };
  // `toEqual` ignores undefined properties, so the missing trace header passes without being
  // listed. A null token gives an empty authorization header, not "Bearer null".
  expect(await gatewayHeaders({ API_SITE_ID: '26', TOKEN: null })).toEqual({ country: 'MX', authorization: '' });
  // Set on a shared object and not reset here, so the call without a trace has to come before this
  // line.
  paymentTrace.randomUUID = 'trace';
  const traced = { country: 'SP', requesttraceid: 'trace', authorization: 'Bearer token' };
  expect(await gatewayHeaders({ API_SITE_ID: '13' })).toEqual(traced);
});

// Checks how the other clients end a call: whether the promise rejects, which status remains and
// whether a session check starts.
describe('the end of a call to another service', () => {
  // The names of these three functions appear in the test titles through `$call.name`.
  const ratings = (configuration: RequestConfig) => CustomerServiceApi.getAllRatings(configuration);
  const experiments = (configuration: RequestConfig) => GrowthBookFeaturesAPI.getFeatureFlags(configuration);
  const checkout = (configuration: RequestConfig) => StripeAPI.checkout(configuration, { data: {} });
  // Sent in every row. `errorCode` is the code each outcome must report; `statusCode` matters only
  // when the response's own status is lost.
  const body = { errorCode: '114', statusCode: 1 };

  // A 401 rejects for support and starts no check, whereas GrowthBook and the gateway resolve with
  // it and start one. `left` is the status still known at the end and defaults to the one sent; in
  // the 403 row it is 1, read from the body.
  test.each([
    { call: ratings, status: 201, rejected: false, check: 0 },
    { call: ratings, status: 401, rejected: true, check: 0 },
    { call: experiments, status: 401, rejected: false, check: 1 },
    { call: checkout, status: 401, rejected: false, check: 1 },
    { call: checkout, status: 201, rejected: false, check: 0 },
    // Only the body is left of this one, and it names a status of its own.
    { call: checkout, status: 403, rejected: true, check: 0, left: 1 },
  ])('$call.name: $status', async ({ call, status, rejected, check, left = status }) => {
    const sessionCheck = jest.fn();
    // Registers a new mock for each row, so that the call count belongs to this row alone.
    getApiResponseRef.authenticationCheck(sessionCheck);
    backEnd.answerWith({ status, body });
    // `outcome` turns both resolving and rejecting into a value, so one assertion covers all rows.
    expect(await outcome(call(backEnd.configuration()), noBody)).toMatchObject({ rejected, status: left, code: '114' });
    expect(sessionCheck).toHaveBeenCalledTimes(check);
  });

  // An empty address must end as a rejection with status 0, as there was no response to take one
  // from, and the back end must have seen no request.
  test('support without its settings fails before anything is sent', async () => {
    const end = await outcome(ratings(backEnd.configuration({ CUSTOMER_SUPPORT_URL: '' })), noBody);
    expect(end).toMatchObject({ ok: false, rejected: true, status: 0 });
    expect(backEnd.requests).toEqual([]);
  });
});
