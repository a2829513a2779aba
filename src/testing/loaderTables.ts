import { send } from '@/api/clients/send';
import type { Market } from '@/config/markets';
import { loginRenewed, loginSucceeded, logoutAction } from '@/features/session/signIn/signIn';
import { setCurrentStore } from '@/features/session/stores/stores';
import { createReduxApi } from '@/state/calls/reduxApi';
import { accessToken } from '@/state/storage/accessToken';
import type { AppStore } from '@/state/store';
import type { RootState } from '@/state/types';
import { isRecord } from '@/utils/isRecord';

import { answerCalls } from './answerCalls';
import { createTestStore } from './createTestStore';
import { setMarket } from './setMarket';

type Scope = 'store' | 'signIn' | 'always';

export interface LoaderRow {
  name: string;
  load: (dispatchApi: ReturnType<typeof createReduxApi>['dispatchApi']) => Promise<unknown>;
  /** Of its call, as `answerCalls` takes it. The user works for store "100". */
  address: string;
  /** A good answer, with an entry in each of its lists. */
  answer: unknown;
  /**
   * The bad bodies that are no failed call here, but an empty answer or a refusal. They are named 'null', '{}', '[]',
   * 'a page', and, for the good answer with one list made null, by that list: 'data', 'data.0.tags'.
   */
  takes?: readonly string[];
  /** What the user does: with an access token that had run out it goes once more, with the new one. */
  isSentAgain?: true;
  /** What the user does: they hear that it was not done, also when only the session had run out. */
  isTold?: true;
  /** What has to stay the same for the answer to be wanted; sign-in and store unless it says otherwise. */
  scope?: Scope;
  /** How the other calls of the load are answered. */
  others?: Parameters<typeof answerCalls>[0];
  state?: Parameters<typeof createTestStore>[0];
  market?: Market;
}

const ownStore = { storeId: '100', permissions: 'CEDO', default: true };

/** The same value for each of its lists, with that list made null. */
function withListsMadeNull(value: unknown, path: readonly string[] = []): [name: string, body: unknown][] {
  if (Array.isArray(value)) {
    const inFirst = withListsMadeNull(value[0], [...path, '0']);
    const bodies = inFirst.map(([name, first]): [string, unknown] => [name, [first, ...value.slice(1)]]);
    return path.length > 0 ? [[path.join('.'), null], ...bodies] : bodies;
  }
  if (!isRecord(value)) return [];
  return Object.entries(value).flatMap(([key, field]) =>
    withListsMadeNull(field, [...path, key]).map(([name, body]): [string, unknown] => [
      name,
      { ...value, [key]: body },
    ]),
  );
}

const badBodies = (answer: unknown): [name: string, body: unknown][] => [
  ['null', null],
  ['{}', {}],
  ['[]', []],
  ['a page', '<html><body>Back soon</body></html>'],
  ...withListsMadeNull(answer),
];

const fieldsOf = (state: RootState): [name: string, value: unknown][] =>
  Object.entries(state).flatMap(([slice, fields]) =>
    Object.entries(fields).map(([field, value]): [string, unknown] => [`${slice}.${field}`, value]),
  );

const isSpinner = (name: string) => /loading/i.test(name);
const facts = (state: RootState) => Object.fromEntries(fieldsOf(state).filter(([name]) => !isSpinner(name)));
const spinners = (state: RootState) =>
  fieldsOf(state).flatMap(([name, on]) => (isSpinner(name) && on === true ? name : []));

const nextTurn = () => new Promise(resolve => setTimeout(resolve));

/** Loads once. Without `answer` the call finds no connection; `meanwhile` happens while the call is out. */
async function run(
  row: LoaderRow,
  answer?: { body: unknown; status?: number; isFirstRefused?: boolean },
  meanwhile?: (store: AppStore) => void,
) {
  setMarket(row.market ?? 'Poland');
  const store = createTestStore({
    ...row.state,
    user: { loginstatus: true, ...row.state?.user },
    store: { currentStore: ownStore, currentStoreId: ownStore.storeId, ...row.state?.store },
  });
  const start = store.getState();
  const answerTo = answerCalls({
    ...row.others,
    ...(answer && { [row.address]: [answer.status ?? 200, answer.body] }),
  }).getMockImplementation();
  let before: RootState | undefined;
  jest.mocked(send).mockImplementation(async call => {
    const address = call.url.replace(/\?.*/, '');
    if (!before && [address, `${call.method} ${address}`].includes(row.address)) {
      await nextTurn();
      meanwhile?.(store);
      before = store.getState();
      if (answer?.isFirstRefused) {
        await accessToken.set('new');
        return { status: 401, data: {}, headers: {}, request: call };
      }
    }
    if (!answerTo) throw new Error('"@/api/clients/send" is not mocked.');
    return answerTo(call);
  });

  const result = await row.load(createReduxApi(store).dispatchApi);
  await nextTurn();
  if (!before) throw new Error(`No call went to "${row.address}".`);
  const after = store.getState();
  expect(spinners(after).filter(name => !spinners(start).includes(name))).toEqual([]);
  return { result, start, before: facts(before), after: facts(after) };
}

interface Change {
  what: string;
  wantedBy: readonly Scope[];
  happen: (store: AppStore) => void;
}

const changes: readonly Change[] = [
  {
    what: 'a change of store',
    wantedBy: ['signIn', 'always'],
    happen: ({ dispatch }) => dispatch(setCurrentStore({ storeId: '200', permissions: 'CEDO' }, ownStore.storeId)),
  },
  { what: 'a sign-out', wantedBy: ['always'], happen: ({ dispatch }) => dispatch(logoutAction()) },
  {
    what: "another user's sign-in for the same store",
    wantedBy: ['always'],
    happen: ({ dispatch }) => {
      dispatch(logoutAction());
      dispatch(loginSucceeded('another'));
      dispatch(setCurrentStore(ownStore, ownStore.storeId));
    },
  },
  {
    what: 'a silent renewal',
    wantedBy: ['store', 'signIn', 'always'],
    happen: ({ dispatch }) => dispatch(loginRenewed('new')),
  },
];

function testBadAnswers(row: LoaderRow): void {
  const bodies = badBodies(row.answer);
  const isTaken = ([name]: [string, unknown]) => row.takes?.includes(name);

  test('a good answer does not end as a failed call', async () => {
    expect(await run(row, { body: row.answer })).not.toEqual(await run(row));
  });

  for (const [name, body] of bodies.filter(entry => !isTaken(entry))) {
    test(`the bad answer "${name}" ends as a failed call`, async () => {
      const [bad, failed] = [await run(row, { body }), await run(row)];
      expect({ result: bad.result, state: bad.after }).toEqual({ result: failed.result, state: failed.after });
    });
  }

  for (const [name, body] of bodies.filter(isTaken)) {
    test(`the answer "${name}" is taken, and every list of the state is still a list`, async () => {
      const { start, after } = await run(row, { body });
      const lost = fieldsOf(start).filter(([field, value]) => Array.isArray(value) && !Array.isArray(after[field]));
      expect(lost).toEqual([]);
    });
  }
}

function testLateAnswers(row: LoaderRow): void {
  for (const { what, wantedBy, happen } of changes) {
    const isWanted = wantedBy.includes(row.scope ?? 'store');

    test(`an answer after ${what} is ${isWanted ? 'used' : 'dropped'}`, async () => {
      const inTime = await run(row, { body: row.answer });
      const late = await run(row, { body: row.answer }, happen);
      const writes = JSON.stringify(inTime.after) !== JSON.stringify(inTime.before);
      if (isWanted) {
        expect(late.result).toEqual(inTime.result);
        if (writes) expect(late.after).not.toEqual(late.before);
      } else {
        expect(late.after).toEqual(late.before);
        if (!writes) expect(late.result).not.toEqual(inTime.result);
      }
    });
  }
}

function testRefusedToken(row: LoaderRow): void {
  test('a refused access token has it sent again with the new one', async () => {
    await accessToken.remove();
    const [once, again] = [
      await run(row, { body: row.answer }),
      await run(row, { body: row.answer, isFirstRefused: true }),
    ];
    expect(again).toEqual(once);
  });
}

function testSessionThatRanOut(row: LoaderRow): void {
  test(`a session that has run out is ${row.isTold ? '' : 'not '}told as an error`, async () => {
    jest.useFakeTimers();
    let store: AppStore | undefined;
    run(row, { status: 401, body: {} }, opened => {
      store = opened;
    });
    await jest.advanceTimersByTimeAsync(1000);
    expect(store?.getState().overlay.showOverlay).toBe(row.isTold === true);
  });
}

/**
 * The two tables that every loader is a row of: bad answers and late answers. In both nothing throws, and no field
 * named "…loading…" stays true. The test file has to mock `@/api/clients/send`, as for `answerCalls`.
 */
export function testLoaders(rows: readonly LoaderRow[]): void {
  describe.each(rows)('$name', row => {
    // Two runs stamp their answers alike.
    beforeEach(() => {
      jest.useFakeTimers({
        doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate', 'clearImmediate', 'nextTick', 'queueMicrotask'],
      });
    });
    afterEach(() => {
      jest.useRealTimers();
    });

    testBadAnswers(row);
    testLateAnswers(row);
    testSessionThatRanOut(row);
    if (row.isSentAgain) testRefusedToken(row);
  });
}
