/*
 * Puts four list hooks through the shared list tests: games, leader boards, videos and surveys.
 * Each row renames what its hook returns to entries and loadState, and gives the answer for the
 * address that the hook loads from.
 */
import { useActivityGames } from '@/features/activities/hooks/games/useActivityGames';
import { useActivityGamesLeaderBoard } from '@/features/activities/hooks/games/useActivityGamesLeaderBoard';
import { useActivitySurveys } from '@/features/activities/hooks/surveys/useActivitySurveys';
import { useActivityVideos } from '@/features/activities/hooks/videos/useActivityVideos';
import { testLists } from '@/testing/listTables';

// Only send is replaced; the rest of the module stays real.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

/** It was asked for beside the tabs. */
const contentFailed = { global: { storeContentLoad: 'failed' as const } };
/**
 * A window this wide keeps the game within its display dates on the day the test runs.
 */
const always = { DisplayStartDate: '2000-01-01', DisplayEndDate: '2100-01-01' };

testLists([
  {
    name: 'the games',
    useList() {
      const { games: entries, loadState } = useActivityGames();
      return { entries, loadState };
    },
    answer: { game: [200, { data: [{ id: 1, ...always }] }] },
  },
  {
    name: "a game's leader boards",
    useList() {
      // The 7 has to match the one in the address that is answered below.
      const { leaderBoardData: entries, loadState } = useActivityGamesLeaderBoard(7);
      return { entries, loadState };
    },
    answer: { 'games/leaderboard/7': [200, {}] },
  },
  {
    name: 'the videos',
    useList() {
      const { videoData: entries, loadState } = useActivityVideos();
      return { entries, loadState };
    },
    answer: { content: [200, { data: [{ id: 'v', tags: ['Video'], videos: [{ id: 'v', video: 'v.mp4' }] }] }] },
    state: contentFailed,
  },
  {
    name: 'the surveys',
    useList() {
      const { surveyData: entries, loadState } = useActivitySurveys();
      return { entries, loadState };
    },
    answer: { content: [200, { data: [{ id: 's', tags: ['Survey'] }] }] },
    state: contentFailed,
  },
]);
