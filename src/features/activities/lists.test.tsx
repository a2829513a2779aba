import { useActivityGames } from '@/features/activities/hooks/games/useActivityGames';
import { testLists } from '@/testing/listTables';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const always = { DisplayStartDate: '2000-01-01', DisplayEndDate: '2100-01-01' };

testLists([
  {
    name: 'the games',
    useList() {
      const { games: entries, isEmpty: saysEmpty } = useActivityGames();
      return { entries, saysEmpty };
    },
    answer: { game: [200, { data: [{ id: 1, ...always }] }] },
  },
]);
