/*
 * Plays lists of events through playerReducer and compares the state at the end. The table starts
 * each row from a paused video outside full screen that is still loading, and the shared step
 * lists bring it to a common situation first. The last test builds its own start state, since
 * playing by itself is decided there.
 */
import { type PlayerEvent, type PlayerState, playerReducer, ResizeModes, startState } from './player';

/**
 * Events without data can be written as their bare type. The four excluded types carry a duration,
 * mode, rewind or call state and must be given as objects.
 */
type Step = PlayerEvent | Exclude<PlayerEvent['type'], 'ready' | 'mode' | 'end' | 'call'>;

const ready: Step = { type: 'ready', duration: 95 };
const playing: Step[] = ['start', ready];
/**
 * Entering full screen pauses, so the togglePause after it sets the video playing again: paused
 * goes from false to true and back to false. The controls stay shown throughout, or neither toggle
 * would count.
 */
const fullscreen: Step[] = [...playing, 'toggleFullScreen', 'togglePause'];
const end = (rewinds: boolean): Step => ({ type: 'end', rewinds });
const incoming: Step = { type: 'call', state: 'Incoming' };

// Each row holds a name, the steps and the fields that matter; other fields are not compared. In
// the resize row the start is stretch, index 2. Index 3 has no entry, so the first step gives
// contain and the second cover.
test.each<[string, Step[], Partial<PlayerState>]>([
  ['a tap does nothing while it loads', ['start', 'tap'], { showProgress: true, showControl: false, paused: false }],
  ['the load brings the controls', playing, { showProgress: false, showControl: true, duration: 95 }],
  ['buffering takes them away', [...playing, 'buffering'], { showProgress: true, showControl: false }],
  ['an error before the load leaves the indicator', ['start', 'error'], { showProgress: true, showControl: false }],
  [
    'hidden controls do nothing',
    [...playing, 'tap', 'togglePause', 'toggleMute', 'toggleFullScreen', 'nextResizeMode'],
    { paused: false, muted: false, fullscreen: false, resizeMode: ResizeModes.stretch },
  ],
  ['a change of mode pauses', [...playing, 'toggleFullScreen'], { fullscreen: true, paused: true }],
  ['the mode that it is in does not', [...playing, { type: 'mode', fullscreen: false }], { paused: false }],
  ['the resize modes go round', [...playing, 'nextResizeMode', 'nextResizeMode'], { resizeMode: ResizeModes.cover }],
  ['back needs the controls', [...fullscreen, 'tap', 'toggleFullScreen'], { fullscreen: true }],
  ['but not in a stalled stream', [...fullscreen, 'buffering', 'toggleFullScreen'], { fullscreen: false }],
  ['the end leaves the full screen', [...fullscreen, end(false)], { fullscreen: false }],
  ['but not with hidden controls', [...fullscreen, 'tap', end(true)], { fullscreen: true, paused: true }],
  ['another screen pauses, also with hidden controls', [...playing, 'tap', 'blur'], { paused: true }],
  ['coming back plays what that paused', [...playing, 'tap', 'blur', 'focus'], { paused: false }],
  ['and not what the user paused', [...playing, 'togglePause', 'blur', 'focus'], { paused: true }],
  ['a call pauses and shows the controls', [...playing, 'tap', incoming], { paused: true, showControl: true }],
  ['so does another app that takes the sound', [...playing, 'tap', 'silenced'], { paused: true, showControl: true }],
  ['its end plays any paused video', [...playing, 'togglePause', { type: 'call', state: 'Missed' }], { paused: false }],
])('%s', (_, steps, expected) => {
  const events = steps.map(step => (typeof step === 'string' ? { type: step } : step));
  expect(events.reduce(playerReducer, startState({}))).toMatchObject(expected);
});

test('a video that plays by itself does so in either mode', () => {
  // The start is already in full screen, so the mode event changes nothing and does not pause.
  const start = startState({ isAutoPlay: true, isFullScreen: true });
  expect(playerReducer(start, { type: 'mode', fullscreen: true })).toMatchObject({ viewPlayer: true, paused: false });
});
