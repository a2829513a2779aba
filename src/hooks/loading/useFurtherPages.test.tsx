import { act, renderHook } from '@testing-library/react-native';

import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';

import { useFurtherPages } from './useFurtherPages';

const second = () => act(() => jest.advanceTimersByTimeAsync(1000));

/** A list of numbers in pages of ten, of which each takes a second. Those that the filter names are its rows. */
function open(filter: readonly number[], { total = 100, failsAt = [] as number[] } = {}) {
  jest.useFakeTimers();
  const list = {};
  const held = { next: 10 };
  const asked: number[] = [];
  const { wrapper, navigation } = inScreen(createTestStore());
  const { result, rerender } = renderHook(
    ({ shown }: { shown: readonly number[] }) =>
      useFurtherPages({
        list,
        filter: shown,
        rows: shown.filter(number => number < held.next).length,
        next: held.next < total ? held.next : undefined,
        async load(offset) {
          asked.push(offset);
          await new Promise(resolve => setTimeout(resolve, 1000));
          if (failsAt.includes(offset)) return false;
          held.next = offset + 10;
          return true;
        },
      }),
    { wrapper, initialProps: { shown: filter } },
  );
  const pages = async (count: number) => {
    for (let page = 0; page < count; page += 1) await second();
  };
  return { result, rerender, navigation, asked, pages };
}

test('an empty list goes on until a row comes, and one whose end was seen does too', async () => {
  const { result, asked, pages } = open([25, 55]);
  expect(result.current).toMatchObject({ isSearching: true, isGrowing: true });
  await pages(4);
  expect(asked).toEqual([10, 20]);
  expect(result.current).toMatchObject({ isSearching: false, isGrowing: false });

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
  await act(async () => navigation.navigate('bottomTab'));
  await pages(3);
  expect(asked).toEqual([10, 20]);
  await act(async () => navigation.goBack());
  expect(asked).toEqual([10, 20, 30]);
  rerender({ shown: [1] });
  await pages(3);
  expect(asked).toEqual([10, 20, 30]);
});

test('a page that failed is asked for again by the user alone', async () => {
  const failsAt = [20];
  const { result, asked, pages } = open([], { total: 40, failsAt });
  await pages(5);
  expect(asked).toEqual([10, 20]);
  expect(result.current).toMatchObject({ isSearching: false, hasFailed: true });

  failsAt.pop();
  act(() => void result.current.loadMore());
  await pages(3);
  expect(asked).toEqual([10, 20, 20, 30]);
});
