/*
 * Drives tracking, the queue and its upload together against a real SQL table, replacing the HTTP
 * client, the network state and the source of random bytes. A test sets `service` to choose how
 * the backend answers, starts the component, then compares `sent`, the requests that went out,
 * with the rows still in the table. The clock is fake, so retries happen when a test moves time
 * on. Table, `sent` and `service` are shared and reset before each test.
 */
import { mutationIn } from '@sandbox/backends/checkout/writeBack';
import { act, render } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import { CountrySiteId } from '@/config/markets';
import { network } from '@/platform/network';
import { accessToken } from '@/state/storage/accessToken';
import { setupDateTime } from '@/utils/dateTime';

import { InitClientSDKContext } from './InitClientSDKContext';
import { decryptWriteback } from './queue/encryption';
import { getDbData } from './queue/offlineDb';
import { addNewWriteback } from './queue/queue';
import { recheckWritebacks, retryProcess } from './queue/upload';
import { prepareWriteBackRequest } from './record/record';
import { track } from './track';

// The rest of the module stays real, so the RequestFailure thrown below is the app's own class.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/platform/network', () => ({ network: { isConnected: jest.fn(), listen: jest.fn(() => () => {}) } }));
jest.mock('expo-crypto', () => ({ getRandomBytes: require('node:crypto').randomBytes }));

const minutes = 60_000;
/**
 * The async form also lets promises settle between timers, so 0 flushes pending work without
 * moving the clock.
 */
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const sql = (statement: string) => globalThis.deviceDatabase?.exec(statement)[0]?.values ?? [];
/**
 * One number per row still queued, oldest first: the length is the queue's size, and a delivered
 * row leaves no entry.
 */
const failures = () => sql('SELECT failed_count FROM writeback ORDER BY rowid').flat();

/**
 * The store id comes back as customerRefNum, which is how tests tell records apart. Pass null to
 * omit the user, since undefined would bring back the default.
 */
const recordOf = (storeId: string, userId: string | null = '555') =>
  prepareWriteBackRequest({
    version: '1',
    channel: 'mobile',
    userId: userId ?? undefined,
    storeId,
    siteId: CountrySiteId.Spain,
    agent: 'android',
    currentDateTime: 'now',
  });
/**
 * Logs are on because track would otherwise turn a failed answer into an empty text.
 */
const report = (record: ReturnType<typeof recordOf>, market = 'SP') =>
  track(record, 'key', true, 'token', market, 'qa');

/** The records of each request, and what the service does with them: a status for all, or a code for each. */
let sent: ReturnType<typeof recordOf>[][];
let service: { mode: string; status?: number; codes?: (number | string)[]; takes?: number };

/**
 * Rows go in before the render, so the component finds them waiting when it starts.
 */
async function start(queued = 0) {
  for (let store = 1; store <= queued; store += 1) await addNewWriteback(recordOf(String(store)), true, 'SP', 'qa');
  render(<InitClientSDKContext authToken="token" xapikey="key" market="SP" env="qa" sector="ESSA" />);
  await pass(0);
}

beforeAll(getDbData);
beforeEach(async () => {
  jest.useFakeTimers();
  sql('DELETE FROM writeback');
  sent = [];
  service = { mode: 'offline' };
  await accessToken.set('token');
  jest.mocked(network.isConnected).mockResolvedValue(true);
  jest.mocked(send).mockImplementation(async ({ url, method, data }) => {
    const { name, values } = mutationIn(JSON.parse(JSON.stringify(data)).query);
    const answer = (value: unknown, status = 200) => ({
      status,
      data: { data: { [name]: value } },
      headers: {},
      request: { url, method },
    });
    if (name === 'getOfflineStatus') return answer(service.mode);
    // A single record and a list both flatten to one batch.
    const records = JSON.parse(JSON.stringify(Object.values(values).flat()));
    sent.push(records);
    if (service.takes) await new Promise(resolve => setTimeout(resolve, service.takes));
    if (service.status === 0) throw new RequestFailure('Network Error');
    return answer(
      (service.codes ?? records.map(() => 200)).map((statusCode: unknown) => ({ statusCode })),
      service.status,
    );
  });
});
afterEach(async () => {
  // Emptied before time moves on, so leftover timers find nothing to send to the next test's
  // backend.
  sql('DELETE FROM writeback');
  await pass(minutes);
  jest.useRealTimers();
});

test('a record arrives as it is, whatever its texts hold', async () => {
  service.mode = 'online';
  await start();
  const record = recordOf('"a":"b" \\ \n}');
  expect(await report(record)).toMatchObject({ ok: true });
  expect(sent).toEqual([[JSON.parse(JSON.stringify(record))]]);
  expect(jest.mocked(send).mock.lastCall?.[0]).toMatchObject({
    url: 'https://europe.test/it/eaip/v1/appruntime/',
    headers: { 'X-API-KEY': 'key', Authorization: 'Bearer token' },
  });
});

// A 400 is final, so track does not queue the record; other failures may pass and are kept.
test.each([
  { status: 0, rows: 1 },
  { status: 401, rows: 1 },
  { status: 400, rows: 0 },
])('an online post that ends with $status leaves $rows in the queue', async ({ status, rows }) => {
  service = { mode: 'online', status };
  await start();
  expect(await report(recordOf('1'))).toEqual({ ok: false, status });
  expect(failures()).toHaveLength(rows);
});

test('a malformed record and one of Mexico go nowhere', async () => {
  await start();
  expect(await report(recordOf('1', null))).toBe('updateUserId is required in traits');
  await expect(report(recordOf('1'), 'MX')).rejects.toThrow();
  expect([sent, failures()]).toEqual([[], []]);
});

test('a row holds nothing readable, in the format of OpenSSL, and is dated in the common era', async () => {
  // Without a connection the row stays in the table to be read.
  jest.mocked(network.isConnected).mockResolvedValue(false);
  setupDateTime({ currentLanguageCode: 'th_TH', isLunarCalendar: true });
  await start();
  await report(recordOf('secret-store'));
  const [[text, created] = []] = sql('SELECT ingest_obj, created FROM writeback');

  expect(atob(String(text))).not.toContain('secret-store');
  expect(decryptWriteback(String(text))).toMatchObject({ customerRefNum: 'secret-store' });
  // A fixed text pins the format: a round trip alone would still pass if both directions changed
  // alike.
  expect(decryptWriteback('U2FsdGVkX1/G6OdESlHGxWhd8fs6NEBwavcrGx+EHSmTDmEi4NVl6PWSOE71Lt8Q')).toEqual({
    messageId: 'żółć',
  });
  expect(created).toMatch(new RegExp(`^${new Date().getFullYear()}-.*[+-]\\d\\d:\\d\\d$`));
});

test('with all triggers at once, twelve rows go once each, oldest first, in batches of five', async () => {
  // Longer than the one-second turns below, so triggers land while a request is still under way.
  service.takes = 2000;
  await start(12);
  for (let turn = 0; turn < 12; turn += 1) {
    jest.mocked(network.listen).mock.lastCall?.[0](true);
    recheckWritebacks();
    retryProcess();
    await pass(1000);
  }
  expect(sent.map(batch => batch.map(({ customerRefNum }) => customerRefNum).join())).toEqual([
    '1,2,3,4,5',
    '6,7,8,9,10',
    '11,12',
  ]);
  expect(failures()).toEqual([]);
});

test('each item decides about its own row', async () => {
  // Five rows, four codes: 1 and 4 are delivered, 2 is refused for good, 3 counts a failure, and
  // 5, left without a code, stays at 0.
  service.codes = [200, '400', 500, 200];
  await start(5);
  expect(failures()).toEqual([1, 0]);
  service.codes = undefined;
  await pass(4000);
  expect(sent[1]?.map(({ customerRefNum }) => customerRefNum)).toEqual(['3', '5']);
});

test('a row that keeps failing goes six times, then every half hour, and expires after a week; so does one that is unreadable', async () => {
  service.status = 500;
  await addNewWriteback(recordOf('lost'), true, 'SP', 'qa');
  // Runs before start adds the good row, so it spoils just the first.
  sql("UPDATE writeback SET ingest_obj = 'AAAA'");
  await start(1);
  await pass(29 * minutes);
  expect(failures()).toEqual([0, 6]);
  // Moves the date without firing timers. The rows are then 167 h 29 min old; two minutes bring
  // the seventh send, and thirty more pass the 168 h limit, removing both without an eighth.
  jest.setSystemTime(Date.now() + (7 * 24 - 1) * 60 * minutes);
  await pass(2 * minutes);
  expect(failures()).toEqual([0, 7]);
  await pass(30 * minutes);
  expect([failures(), sent.flat().length]).toEqual([[], 7]);
});

test('a batch that the end of the app cut off goes at the next start', async () => {
  await addNewWriteback(recordOf('1'), true, 'SP', 'qa');
  // Imitates a row claimed by a run that never finished.
  sql("UPDATE writeback SET processing_status = 'processing'");
  await start();
  expect([sent.length, failures()]).toEqual([1, []]);
});
