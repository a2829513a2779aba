/*
 * Runs the hooks of the games, surveys and videos in a test screen, with the back end,
 * orientation, permissions and time under the tests' control. A test sets the answers by address
 * with answerCalls, opens a hook through open, and acts on it through run, which also moves the
 * fake clock. It then compares the hook's result, the store, the route or the bodies that were
 * sent. Some tests call answerCalls again halfway, to have the back end answer differently from
 * then on.
 */
import { act, renderHook } from '@testing-library/react-native';

import { SurveyCompletedURL } from '@/config/constants/app';
import type { ActivityGame } from '@/features/activities/types';
import { rewardPointsLoaded } from '@/features/session/stores/points';
import { orientation } from '@/platform/orientation';
import { RuntimePermission } from '@/platform/permissions';
import { closeLeft } from '@/platform/window/leaving';
import { storeContentLoaded } from '@/state/global/actions';
import { entriesIn, entryOf } from '@/state/global/contentEntries';
import type { SentContent } from '@/state/global/types';
import { answerCalls } from '@/testing/answerCalls';
import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';
import { moveApp } from '@/testing/moveApp';
import { setMarket } from '@/testing/setMarket';

import { useActivityGameLaunch } from './games/useActivityGameLaunch';
import { useActivityGamesQuizPointRedemption } from './games/useActivityGamesQuizPointRedemption';
import { useActivityGameWheelOfFortune } from './games/useActivityGameWheelOfFortune';
import { useGameWebView } from './games/useGameWebView';
import { useSurveyWebView } from './surveys/useSurveyWebView';
import { useActivityVideos } from './videos/useActivityVideos';
import { useVideoPlayer } from './videos/useVideoPlayer';
import { useVideoWebView } from './videos/useVideoWebView';

// Only send is replaced. The rest of the client module stays real, so the hooks go through it as
// usual.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
jest.mock('@/platform/orientation', () => ({ orientation: { lock: jest.fn() } }));
jest.mock('@/platform/callState/calls', () => jest.requireActual('@/platform/callState/calls.web'));
// useCallDetection calls RuntimePermission and also reads PERMISSIONS from it, so the mock has to
// be a function with that property. The permission's name is undefined here, which does no harm as
// the mock grants whatever it is given.
jest.mock('@/platform/permissions', () => ({
  RuntimePermission: Object.assign(
    jest.fn(async () => ({ granted: true })),
    { PERMISSIONS: {} },
  ),
}));

/**
 * Even with 0 milliseconds this lets waiting promises go on and runs the timers that are due. It
 * happens inside act, so the state that they set is rendered before the next line looks at it.
 */
const pass = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));

/** Runs a hook as that of the screen on top, for store "1 0". */
async function open<Result>(hook: () => Result, contentDataWithToken: SentContent[] = []) {
  // The space in the store's id becomes %20 in addresses, as in points/1%200, so the tests notice
  // an id that is not encoded.
  const store = createTestStore({
    store: { currentStore: { storeId: '1 0' } },
    global: { currentLanguage: 'en', contentDataWithToken },
  });
  const { wrapper, navigation } = inScreen(store);
  const rendered = renderHook(hook, { wrapper });
  // Lets the effects and calls of the first render finish before a test acts or changes the
  // answers.
  await pass();
  return {
    ...rendered,
    store,
    navigation,
    /** Does something on the screen, and lets its answers and popups come. */
    async run(action: (screen: Result) => unknown, milliseconds = 600) {
      // The result is read at this moment, so each run acts on the latest render. The void keeps
      // act synchronous: awaiting an action that itself waits for a fake timer would hang, as the
      // clock only moves in the next line.
      act(() => void action(rendered.result.current));
      await pass(milliseconds);
    },
  };
}

/**
 * Keeps the order of the calls and leaves none out, so one comparison checks both number and
 * content; an empty list means that nothing went to that address.
 */
const bodiesTo = (backEnd: ReturnType<typeof answerCalls>, address: string) =>
  backEnd.mock.calls.filter(([{ url }]) => url === address).map(([{ data }]) => data);

beforeEach(() => {
  jest.useFakeTimers();
  // Forgets the recorded calls but keeps the implementations, so the permission mock still grants
  // in the next test.
  jest.clearAllMocks();
  // The call tests need a market that asks for the permission; those for other markets set their
  // own.
  setMarket('Poland');
});
afterEach(() => {
  jest.useRealTimers();
});

describe('the wheel', () => {
  // The answer counts slices from 1 and spinTo counts from 0. So sliceWon 2 is index 1, worth 25
  // points, and sliceWon 1 is index 0, worth nothing.
  const game: ActivityGame = { Id: 7, GameSettings: { SliceSettings: [{ Point: null }, { Point: 25 }] } };
  const spin = (sliceWon?: number): Parameters<typeof answerCalls>[0] => ({
    'games/spin/7': [200, { success: true, data: { sliceWon } }],
  });
  async function openWheel() {
    const screen = await open(() => useActivityGameWheelOfFortune(game));
    const spinTo = jest.fn();
    // No wheel is drawn here, so the ref is filled by hand. For the same reason the tests call
    // onGetWinner themselves once the wheel would have come to rest.
    screen.result.current.wheel.current = { spinTo };
    return { ...screen, spinTo };
  }

  // With two slices the valid numbers are 1 and 2, so 0 and 3 lie just outside on either side, and
  // undefined is a success that names no slice.
  test.each([undefined, 0, 3])('does not turn for slice %s', async sliceWon => {
    answerCalls(spin(sliceWon));
    const { run, result, store, spinTo } = await openWheel();
    await run(wheel => wheel.onPressSpinToWin());
    expect(spinTo).not.toHaveBeenCalled();
    expect([result.current.started, store.getState().overlay.showOverlay]).toEqual([false, true]);
  });

  test('keeps a win whose call failed, sends it at the next press, and shows it without a balance', async () => {
    answerCalls(spin(2));
    const { run, result, store, spinTo, navigation } = await openWheel();
    // Both presses fall in one act, with no render between them. The single call of spinTo at the
    // end shows that the second press was ignored.
    await run(wheel => [wheel.onPressSpinToWin(), wheel.onPressSpinToWin()]);
    await run(wheel => wheel.onGetWinner(25));
    // The quiz address has no answer yet, so the win can't be reported: a message is shown
    // instead, and the user stays on the screen.
    expect([result.current.isWin, store.getState().overlay.showOverlay]).toEqual([false, true]);
    expect(navigation.getCurrentRoute()?.name).toBe('Screen');

    // Now the win can be reported, but the address of the points still has no answer, which is why
    // balanceMessage stays undefined.
    answerCalls({ ...spin(2), 'games/quiz/7': [200, { success: true }] });
    await run(wheel => wheel.onPressSpinToWin());
    // Still the one turn from before: this press sent the win that was kept and didn't spin again.
    expect(spinTo.mock.calls).toEqual([[1]]);
    expect(result.current).toMatchObject({ isWin: true, balanceMessage: undefined });
  });

  test('turns again for who was led elsewhere from its win', async () => {
    answerCalls({ ...spin(2), 'games/quiz/7': [200, { success: true }] });
    const { run, result, spinTo } = await openWheel();
    // The second round is the point of the test. Were the first win still held after closing, the
    // next press would not turn the wheel and spinTo would stay at one call.
    for (const _play of [1, 2]) {
      await run(wheel => wheel.onPressSpinToWin());
      await run(wheel => wheel.onGetWinner(25));
      expect(result.current.isWin).toBe(true);
      await run(wheel => closeLeft(wheel.onCloseModal));
    }
    expect(spinTo).toHaveBeenCalledTimes(2);
  });

  test.each([
    { sliceWon: 2, sent: [{ quizPassed: true }] },
    { sliceWon: 1, sent: [] },
  ])('left while it turns to slice $sliceWon sends $sent', async ({ sliceWon, sent }) => {
    const backEnd = answerCalls(spin(sliceWon));
    const { run, unmount } = await openWheel();
    await run(wheel => wheel.onPressSpinToWin());
    // Nobody has called onGetWinner by now, so a win has to reach the back end without the wheel
    // coming to rest. Slice 1 has no points, so nothing is due for it.
    unmount();
    await pass();
    expect(bodiesTo(backEnd, 'games/quiz/7')).toEqual(sent);
  });
});

describe('the quiz', () => {
  const question = { answers: ['right', 'wrong'], correctAnswer: 'right' };
  const game: ActivityGame = { Id: 7, GameSettings: { Quiz: { en: [question, question] } } };
  // What the route holds after a loss: the parameters are nested once for each navigator on the
  // way to the Games page.
  const lost = { screen: 'ActivityTab', params: { params: { screen: 'Games', params: { isLose: true } } } };

  // Two answers always change places.
  test.each([
    { what: 'a wrong answer', second: 0, answer: { success: true }, quizPassed: false, route: { params: lost } },
    { what: 'a refused pass', second: 1, answer: { success: false }, quizPassed: true, route: { params: lost } },
    { what: 'a pass without a connection', second: 1, answer: undefined, quizPassed: true, route: { name: 'Screen' } },
  ])('shows no win for $what', async ({ second, answer, quizPassed, route }) => {
    const backEnd = answerCalls(answer ? { 'games/quiz/7': [200, answer] } : {});
    const { run, result, navigation } = await open(() => useActivityGamesQuizPointRedemption(game, 25));
    // As the two answers have changed places, the right one is at index 1 and the wrong one at 0.
    // This answers the first question rightly, and the row's second value decides the other.
    await run(quiz => quiz.handleQuestionAnswer(0, 1));
    // One of the two questions is still open, so the quiz can't be sent yet.
    expect(result.current.isValid).toBe(false);
    await run(quiz => quiz.handleQuestionAnswer(1, second));
    await run(quiz => quiz.onSubmitQuiz());

    // The body is recorded even where no answer comes, so this also holds for the row without a
    // connection. That row stays on its screen, while the other two are led to the games as lost.
    expect(bodiesTo(backEnd, 'games/quiz/7')).toEqual([{ quizPassed }]);
    expect(result.current).toMatchObject({ isWin: false, isValid: true, loading: false });
    expect(navigation.getCurrentRoute()).toMatchObject(route);
  });
});

test.each(['known', 'unknown'])(
  'a quiz whose answer was lost is won when the balance, %s before, has its points, also at a later press',
  async before => {
    const question = { answers: ['right', 'wrong'], correctAnswer: 'right' };
    const game: ActivityGame = { Id: 7, GameSettings: { Quiz: { en: [question] } } };
    // In the unknown case the 100 points can only arrive while the hook is opened, because the
    // answers set after that have none.
    answerCalls(before === 'unknown' ? { 'points/1%200': [200, { points: 100 }] } : {});
    const { run, result, store } = await open(() => useActivityGamesQuizPointRedemption(game, 25));
    if (before === 'known') store.dispatch(rewardPointsLoaded({ points: 100 }));
    // From here neither the quiz nor the balance gets an answer, so the first try can't be told
    // from a loss of connection and shows no win.
    answerCalls({});
    await run(quiz => quiz.handleQuestionAnswer(0, 1));
    await run(quiz => quiz.onSubmitQuiz());
    expect(result.current.isWin).toBe(false);

    // The second try is refused, but the balance is now 125, which is the 100 from before plus the
    // 25 of the quiz. That is enough to count it as won.
    answerCalls({ 'games/quiz/7': [200, { success: false }], 'points/1%200': [200, { points: 125 }] });
    await run(quiz => quiz.onSubmitQuiz());
    expect(result.current).toMatchObject({ isWin: true, totalPoints: 125 });
  },
);

describe('a game in a page', () => {
  const address = 'games/score/7/1%200';

  // A score of 0 is a real result and is shown as the text 0; only a failed call leaves the score
  // undefined.
  test.each([
    { status: 200, score: '0' },
    { status: 500, score: undefined },
  ])('sends the last of a burst of scores, and after $status shows $score', async ({ status, score }) => {
    const backEnd = answerCalls({ [address]: [status, { success: true }] });
    const { run, result } = await open(() => useActivityGameLaunch({ Id: 7 }));
    // The second score comes 400 milliseconds after the first and takes its place, so a score has
    // to be held back for at least that long before it is sent.
    await run(game => game.handleOnGameScore(30), 400);
    await run(game => game.handleOnGameScore(0));
    expect(bodiesTo(backEnd, address)).toEqual([{ score: 0 }]);
    expect(result.current).toMatchObject({ score, submittingScore: false });
  });

  test('lies sideways only while it is loaded and on top', async () => {
    const { run, result, navigation, unmount } = await open(() => useGameWebView({ onGameScore() {} }));
    expect(orientation.lock).not.toHaveBeenCalled();
    await run(game => game.handleOnLoadEnd());
    await run(() => navigation.navigate('bottomTab'));
    await run(() => navigation.goBack());
    await run(game => game.handleOnMessage({ data: '{"eventName":"start_level"}', origin: '' }));
    expect(result.current.isArrowShown).toBe(false);
    await run(game => game.handleOnRestart());
    expect(result.current).toMatchObject({ loadingURL: true, isArrowShown: true });
    unmount();
    // In order: the page has loaded, another screen covers it, the user is back, and the restart
    // takes the loaded state away. The message adds no lock, and neither does leaving, since the
    // screen is upright by then.
    expect(jest.mocked(orientation.lock).mock.calls.flat()).toEqual(['LANDSCAPE', 'PORTRAIT', 'LANDSCAPE', 'PORTRAIT']);
  });
});

describe('a survey', () => {
  const activity = { activitySlug: 'slug', activityCompleted: false };

  // The parameter joins an existing query with an ampersand and otherwise starts one. An address
  // that already has STOREID in it is left alone, and without an address the result is empty.
  test.each([
    ['https://s.test/a', 'https://s.test/a?STOREID=1%200'],
    ['https://s.test/a?b=1', 'https://s.test/a?b=1&STOREID=1%200'],
    ['https://s.test/STOREID', 'https://s.test/STOREID'],
    [undefined, ''],
  ])('at %s is loaded from %j', async (url, address) => {
    expect((await open(() => useSurveyWebView({ url }))).result.current.address).toBe(address);
  });

  // An accepted report blocks all later ones, hence 1. A refused one is free to be sent again:
  // once for the first pair of endings, once for the third and once for the restart make 3.
  // Without a slug nothing can be sent, yet the failure is shown; a survey done earlier does
  // neither.
  test.each([
    { what: 'open', entry: activity, success: true, reports: 1, popups: [true, false] },
    { what: 'refused', entry: activity, success: false, reports: 3, popups: [false, true] },
    { what: 'without a slug', entry: { activityCompleted: false }, success: true, reports: 0, popups: [false, true] },
    {
      what: 'done',
      entry: { ...activity, activityCompleted: true },
      success: true,
      reports: 0,
      popups: [false, false],
    },
  ])(
    'that is $what, ends three times and is drawn anew is reported $reports times',
    async ({ entry, success, reports, popups }) => {
      const backEnd = answerCalls({ activity: [200, { success, point: 1204.5, pointsAwarded: 37.9 }] });
      const { run, result, store } = await open(() => useSurveyWebView({ activity: entry }));
      // The query behind the address shows that the end is recognised by what the address
      // contains, not by an exact match.
      const finish = () => expect(result.current.allowsNavigation(`${SurveyCompletedURL}?from=app`)).toBe(false);
      expect(result.current.allowsNavigation('https://s.test/page2')).toBe(true);
      // Two endings in the same act: the second comes while the first report is still out, and is
      // dropped.
      await run(() => [finish(), finish()]);
      await run(finish);
      await run(survey => survey.handleOnRestart());

      expect(bodiesTo(backEnd, 'activity')).toEqual(
        Array(reports).fill({ activitySlug: 'slug', tag: 'surveyActivity' }),
      );
      expect([result.current.popups.showSuccess, result.current.popups.showFailure]).toEqual(popups);
      expect(store.getState().global.loading).toBe(false);
    },
  );
});

test('a survey whose answer was lost is a success when the content has it as done', async () => {
  const activity = { activitySlug: 'slug', activityCompleted: false };
  const done = { id: 's', points: 30, activity: { ...activity, activityCompleted: true } };
  // The report itself fails with 500, so the success can only come from the content, which has the
  // same slug as completed. The balance of 130 is then loaded from its own address.
  answerCalls({ activity: [500], content: [200, { data: [done] }], 'points/1%200': [200, { points: 130 }] });
  const { run, result, store } = await open(() => useSurveyWebView({ activity }));
  await run(() => result.current.allowsNavigation(SurveyCompletedURL));
  expect([result.current.popups.showSuccess, store.getState().user.userRewardPoints]).toEqual([true, 130]);
});

describe('videos', () => {
  // A market that asks nothing doesn't listen for calls either, so there the video plays on when
  // the phone rings.
  test.each([
    { market: 'Poland', questions: 1, paused: true },
    { market: 'Russia', questions: 0, paused: false },
    { market: 'Thailand', questions: 0, paused: false },
  ] as const)('$market asks $questions times to know of calls', async ({ market, questions, paused }) => {
    setMarket(market);
    const { run, result } = await open(() => useVideoPlayer({}));
    await run(player => player.handleOnPlay());
    await run(() => globalThis.ringPhone?.('Incoming'));
    expect(RuntimePermission).toHaveBeenCalledTimes(questions);
    expect(result.current.paused).toBe(paused);
  });

  test("a call's end plays the video once the user is back, and not under another screen", async () => {
    const { run, result, navigation } = await open(() => useVideoPlayer({}));
    await run(player => player.handleOnPlay());
    await run(() => globalThis.ringPhone?.('Incoming'));
    await run(() => moveApp('background'));
    // The call ends while the app is in the background, so the news is held back until the app is
    // active again.
    await run(() => globalThis.ringPhone?.('Disconnected'));
    expect(result.current.paused).toBe(true);
    await run(() => moveApp('active'));
    expect(result.current.paused).toBe(false);

    await run(player => player.updatePause());
    await run(() => navigation.navigate('bottomTab'));
    // This time the app is in front but the video's screen isn't, so the end of a call must not
    // start it.
    await run(() => globalThis.ringPhone?.('Missed'));
    expect(result.current.paused).toBe(true);
  });

  // Without an onSeek of its own the player cuts 42.9 to the whole second 42 and plays on. With
  // one it leaves the playhead at 0 and pauses, in spite of isAutoPlay.
  test.each([
    { onSeek: undefined, position: 42, paused: false },
    { onSeek: () => {}, position: 0, paused: true },
  ])('a seek leads to second $position', async ({ onSeek, position, paused }) => {
    const { run, result } = await open(() => useVideoPlayer({ isAutoPlay: true, onSeek }));
    await run(player => player.updateOnSeekEnd(42.9));
    expect([result.current.playhead.get(), result.current.paused]).toEqual([position, paused]);
  });

  test("content without videos empties the list, where no content at all doesn't", async () => {
    const video = entryOf({ id: 'v', tags: ['Video'], videos: [{ id: 'v', video: 'v.mp4' }] });
    // The second item has the tag but no videos, so it never appears in videoData.
    const { run, result, store } = await open(useActivityVideos, [video, { id: 'no file', tags: ['Video'] }]);
    const load = (list: SentContent[]) =>
      run(() => store.dispatch(storeContentLoaded(entriesIn(list), { refresh: true })));
    await load([]);
    expect(result.current.videoData).toEqual([video]);
    await load([{ id: 'banner' }]);
    expect(result.current.videoData).toEqual([]);
  });

  test("are not said to be missing while the store's content is on its way", async () => {
    const { run, result, store } = await open(useActivityVideos);
    expect(result.current.loadState).toBe('pending');
    // Empty content is an answer too: the state becomes loaded, and only then may the screen say
    // that there are no videos.
    await run(() => store.dispatch(storeContentLoaded([], {})));
    expect(result.current.loadState).toBe('loaded');
  });

  test("an interactive one has its announcement's title, and only heights that can be used", async () => {
    const { run, result } = await open(() => useVideoWebView('a'), [{ id: 'a', title: { en: 'Choose' } }]);
    const heights = [];
    // 320 is taken and the empty message leaves it standing. The object, 0 and -5 are no usable
    // heights, and each resets the height to undefined.
    for (const data of ['320', '', '{"a":1}', '0', '-5']) {
      await run(video => video.handleOnWebViewMessage({ data, origin: '' }));
      heights.push(result.current.webViewHeight);
    }
    expect(heights).toEqual([320, 320, undefined, undefined, undefined]);
    expect(result.current.title).toBe('Choose');
  });
});
