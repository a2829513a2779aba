import { act, renderHook } from '@testing-library/react-native';

import type { Market } from '@/config/markets';

import { answerCalls } from './answerCalls';
import { createTestStore } from './createTestStore';
import { inScreen } from './inScreen';
import { setMarket } from './setMarket';

type Answers = Parameters<typeof answerCalls>[0];

interface ShownList {
  entries: readonly unknown[];
  /** Whether the screen says that there is nothing. */
  saysEmpty: boolean;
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
    async visitAgain() {
      await act(async () => navigation.navigate('bottomTab'));
      await pass(6000);
      await act(async () => navigation.goBack());
      await pass(1000);
    },
  };
}

/**
 * The table that every list of a screen is a row of: what could not be loaded is told as an error, never as nothing,
 * and the next visit brings it. The test file has to mock `@/api/clients/send`, as for `answerCalls`.
 */
export function testLists(rows: readonly ListRow[]): void {
  test.each(rows)('$name: a failure, another visit, and the list is there', async row => {
    jest.useFakeTimers();
    answerCalls(row.others ?? {});
    const screen = await open(row);
    expect(screen.shown()).toEqual({ entries: [], saysEmpty: false });
    expect(screen.isErrorShown()).toBe(true);

    answerCalls({ ...row.others, ...row.answer });
    await screen.visitAgain();
    expect(screen.shown().entries).not.toEqual([]);
    expect(screen.isErrorShown()).toBe(false);
  });
}
