import { act, renderHook } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import { loginRenewed } from '@/features/session/signIn/signIn';
import { hasFailed, type LoadState } from '@/hooks/loading/loadState';

import { answerCalls } from './answerCalls';
import { createTestStore } from './createTestStore';
import { inScreen } from './inScreen';
import { setMarket } from './setMarket';

type Answers = Parameters<typeof answerCalls>[0];

interface ShownList {
  entries: readonly unknown[];
  /** What the screen gives its `EmptyList`. */
  loadState: LoadState;
}

export interface ListRow {
  name: string;
  /** What the screen shows, by its own hook. */
  useList: () => ShownList;
  /** A good answer with an entry, by the address of its call; for store "100". */
  answer: Answers;
  /** How the other calls are answered, also while the list's own fails. */
  others?: Answers;
  state?: Parameters<typeof createTestStore>[0];
  market?: Market;
  featuresOn?: readonly string[];
}

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Runs a screen's hook in a stack that can cover it. */
async function open({ useList, state, market, featuresOn }: ListRow) {
  setMarket(market ?? 'Poland');
  const store = createTestStore({
    ...state,
    user: { loginstatus: true, ...state?.user },
    store: { currentStore: { storeId: '100', permissions: 'CEDO' }, currentStoreId: '100', ...state?.store },
  });
  const { wrapper, navigation } = inScreen(store, featuresOn);
  const { result } = renderHook(useList, { wrapper });
  await pass(1000);
  return {
    shown: () => result.current,
    isErrorShown: () => store.getState().overlay.showOverlay,
    async tryAgain() {
      const { loadState } = result.current;
      if (!hasFailed(loadState)) throw new Error(`Nothing to press in a list that is "${loadState}"`);
      await act(async () => void loadState.tryAgain());
      await pass(1000);
    },
    async signInSilently() {
      act(() => store.dispatch(loginRenewed({})));
      await pass(1000);
    },
    async visitAgain() {
      await act(async () => navigation.navigate('bottomTab'));
      await pass(6000);
      await act(async () => navigation.goBack());
      await pass(1000);
    },
  };
}

const waysOut = [
  { wayOut: 'another visit', leave: 'visitAgain' },
  { wayOut: 'a press on "try again"', leave: 'tryAgain' },
] as const;

/**
 * The table that every list of a screen is a row of: what could not be loaded is told as an error, never as nothing,
 * and the page in the list's place brings it, or the next visit. After a silent sign-in it is still there. The test file has to mock `@/api/clients/send`, as for
 * `answerCalls`.
 */
export function testLists(rows: readonly ListRow[]): void {
  describe.each(rows)('$name', row => {
    test.each(waysOut)('a failure, $wayOut, and the list is there', async ({ leave }) => {
      jest.useFakeTimers();
      answerCalls(row.others ?? {});
      const screen = await open(row);
      expect(screen.shown()).toEqual({ entries: [], loadState: { tryAgain: expect.any(Function) } });
      expect(screen.isErrorShown()).toBe(true);

      answerCalls({ ...row.others, ...row.answer });
      await screen[leave]();
      expect(screen.shown()).toEqual({ entries: expect.not.arrayContaining([undefined]), loadState: 'loaded' });
      expect(screen.shown().entries).not.toEqual([]);

      await screen.signInSilently();
      expect(screen.shown()).toEqual({ entries: expect.arrayContaining([expect.anything()]), loadState: 'loaded' });
    });
  });
}
