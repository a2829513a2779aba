/*
 * Drives the whole component through events of the device's player and checks what it then asks of
 * that player. A shared start brings each case to the same point: ready, 95 seconds long and 40
 * seconds in. From there a case sends its events and moves the clock by hand.
 */
import { act, render, screen } from '@testing-library/react-native';

import { createTestStore } from '@/testing/createTestStore';
import { inScreen } from '@/testing/inScreen';

import { VideoPlayer } from './VideoPlayer';

// The tries to load again and the check for a pause both wait on timers, which would make real
// time too slow.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

async function play() {
  render(<VideoPlayer source="https://video.test/a.mp4" isAutoPlay isCallPermissionRequired={false} testID="a" />, {
    wrapper: inScreen(createTestStore()).wrapper,
  });
  // Taken from the props of the rendered view, so that the test and the component hold the same
  // player.
  const { player } = screen.getByTestId('vw_video_player_a').props;
  const tell = (event: string, payload: object) => act(async () => player.emit(event, payload));
  // Set before the player is reported ready, because the duration is read at that moment.
  player.duration = 95;
  await tell('statusChange', { status: 'readyToPlay' });
  await tell('timeUpdate', { currentTime: 40 });
  return { player, tell };
}

// The place, 40, is noted at the error, so the later report of 0 must not replace it. Ten seconds
// hold two tries, at 5 and at 10; the first is refused. The loading status then ends the failure
// and its timer, so the next 60 seconds add no third.
test('a video that ran dry goes on where it was once it loads again', async () => {
  const { player, tell } = await play();
  const load = jest.spyOn(player, 'replaceAsync').mockRejectedValueOnce(new Error('no connection'));
  await tell('statusChange', { status: 'error' });
  player.pause();
  await tell('timeUpdate', { currentTime: 0 });
  await act(() => jest.advanceTimersByTimeAsync(10_000));
  await tell('statusChange', { status: 'loading' });
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  await tell('statusChange', { status: 'readyToPlay' });
  expect([load.mock.calls.length, player.currentTime, player.playing]).toEqual([2, 40, true]);
});

// A stop counts as a pause if it lasts 500 milliseconds and the player is ready by then. The first
// case meets both conditions, the second fails on the status, and in the third the sound returns
// before the time is up.
test.each([
  { what: 'another app takes the sound', status: 'readyToPlay', isPlaying: false },
  { what: 'it buffers', status: 'loading', isPlaying: true },
  { what: 'an iPhone stands still for a moment after a seek', status: 'readyToPlay', goesOn: true, isPlaying: true },
])('when $what the video plays on: $isPlaying', async ({ status, goesOn = false, isPlaying }) => {
  const { player, tell } = await play();
  player.status = status;
  // Watched from here on, so that calls during the start are not counted.
  const pause = jest.spyOn(player, 'pause');
  await tell('playingChange', { isPlaying: false });
  if (goesOn) await tell('playingChange', { isPlaying: true });
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(pause.mock.calls.length === 0).toBe(isPlaying);
});
