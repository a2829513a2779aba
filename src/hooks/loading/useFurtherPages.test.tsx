/*
 * Runs `useFurtherPages` on a simulated list under fake timers and checks which offsets it asks
 * for and what it reports. `open` keeps the list's progress in a plain object that its `load`
 * moves on; the state that the hook sets after a load draws it again, and that drawing reads the
 * new `next` and row count. The tests then pass time page by page, leave the screen or swap filter
 * and list, and compare the whole log of offsets, so a request too many fails them like one too
 * few.
 */
import { act, renderHook } from '@testing-library/react-native';

import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';

import { useFurtherPages } from './useFurtherPages';

const second = () => act(() => jest.advanceTimersByTimeAsync(1000));

/** A list of numbers in pages of ten, of which each takes a second. Those that the filter names are its rows. */
function open(filter: readonly number[], { total = 100, failsAt = [] as number[] } = {}) {
  jest.useFakeTimers();
  const held = { next: 10 };
  const asked: number[] = [];
  const { wrapper, navigation } = inScreen(createTestStore());
  const { result, rerender } = renderHook(
    ({ shown, list }: { shown: readonly number[]; list: string }) =>
      useFurtherPages({
        list,
        filter: shown,
        rows: shown.filter(number => number < held.next).length,
        next: held.next < total ? held.next : undefined,
        async load(offset) {
          asked.push(offset);
          await new Promise(resolve => setTimeout(resolve, 1000));
          // A failure leaves `held.next` where it was, and by that the hook sees that the list has
          // stalled. The array is read at each call, so a test can empty it later to let the page
          // come.
          if (failsAt.includes(offset)) return false;
          held.next = offset + 10;
          return true;
        },
      }),
    { wrapper, initialProps: { shown: filter, list: 'first' } },
  );
  const pages = async (count: number) => {
    // One `act` for each page: the drawing that asks for the next page waits for the end of `act`,
    // so one long step would not get through several pages.
    for (let page = 0; page < count; page += 1) await second();
  };
  const comeBack = async () => {
    await act(async () => navigation.navigate('bottomTab'));
    await act(async () => navigation.goBack());
  };
  return { result, rerender, navigation, comeBack, asked, pages };
}

test('an empty list goes on until a row comes, and one whose end was seen does too', async () => {
  const { result, asked, pages } = open([25, 55]);
  expect(result.current).toMatchObject({ isSearching: true, isGrowing: true });
  await pages(4);
  expect(asked).toEqual([10, 20]);
  expect(result.current).toMatchObject({ isSearching: false, isGrowing: false });

  // The end is noted for one row, the 25. Pages 30 and 40 leave it at one, so the search goes on
  // until page 50 brings the 55.
  act(() => result.current.onEndReached());
  await pages(5);
  expect(asked).toEqual([10, 20, 30, 40, 50]);
});

test('a search ends with the list, with its filter and with the visit, and goes on at the next one', async () => {
  const whole = open([], { total: 30 });
  await whole.pages(4);
  expect(whole.asked).toEqual([10, 20]);
  expect(whole.result.current.isSearching).toBe(false);

  const { rerender, navigation, asked, pages } = open([]);
  await pages(1);
  // Page 20 is already under way here. It still arrives, but 30 is not asked for before the screen
  // has the focus again.
  await act(async () => navigation.navigate('bottomTab'));
  await pages(3);
  expect(asked).toEqual([10, 20]);
  await act(async () => navigation.goBack());
  expect(asked).toEqual([10, 20, 30]);
  rerender({ shown: [1], list: 'first' });
  await pages(3);
  expect(asked).toEqual([10, 20, 30]);
});

test('a page that failed is asked for again by the user alone', async () => {
  const failsAt = [20];
  const { result, comeBack, asked, pages } = open([], { total: 50, failsAt });
  await pages(5);
  expect(asked).toEqual([10, 20]);
  expect(result.current).toMatchObject({ isSearching: false, hasFailed: true });

  await comeBack();
  await pages(3);
  expect(asked).toEqual([10, 20, 20]);

  failsAt.pop();
  // `void` keeps the promise from `act`: the load can't finish before the timers are moved on
  // below.
  act(() => void result.current.loadMore());
  await pages(4);
  expect(asked).toEqual([10, 20, 20, 20, 30, 40]);
});

test('below rows a page that failed waits for the next scroll, whoever comes back', async () => {
  const { result, comeBack, asked, pages } = open([1], { failsAt: [10] });
  act(() => result.current.onEndReached());
  await pages(2);
  // Coming back forgets a failed page only where there are no rows; here the 1 is shown, so the
  // list stays stalled.
  await comeBack();
  await pages(2);
  expect(asked).toEqual([10]);
  expect(result.current.hasFailed).toBe(true);

  act(() => result.current.onEndReached());
  await pages(1);
  expect(asked).toEqual([10, 10]);
});

test('the end of one list is not that of the next, which has as many rows', async () => {
  const shown = [1];
  const { result, rerender, asked, pages } = open(shown, { failsAt: [10] });
  act(() => result.current.onEndReached());
  await pages(1);
  // Rows and filter array are the same as before, so the list's name alone keeps the noted end
  // from counting here.
  rerender({ shown, list: 'second' });
  await pages(2);
  expect(asked).toEqual([10]);
});
