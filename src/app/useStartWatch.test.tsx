/*
 * Runs a table of starts against the watch: each row fires its events on a drawn component, lets
 * some seconds pass and reads back how many failed starts are stored. The count is set to 1
 * beforehand, so a 0 proves that the watch cleared it and a 1 that it left it alone.
 */
import { act, render } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { GlobalKeys } from '@/config/constants/screens';
import { firstScreen } from '@/hooks/navigation/firstScreen';
import { network } from '@/platform/network';
import { shownPopups } from '@/state/popups/shownPopups';
import { noteFailedStarts, readLastRun } from '@/state/storage/persistence';
import { createTestStore } from '@/testing/createTestStore';

import { useStartWatch } from './useStartWatch';

function Broken(): never {
  throw new Error('a gap in the content');
}

function Watched({ isBroken = false }) {
  useStartWatch();
  return isBroken && <Broken />;
}

const open = () => firstScreen.open();
/**
 * Calls the handler that was registered last with AppState, so it has an effect only after the
 * component is drawn.
 */
const leave = () => jest.mocked(AppState.addEventListener).mock.lastCall?.[1]('background');
const askForUpdate = () => shownPopups.add(GlobalKeys.ShowingUpdateModalPopup);
const loseNetwork = () => jest.mocked(network.listen).mock.lastCall?.[0](false);

test.each([
  { what: 'its first screen stands', events: [open], seconds: 5, failedStarts: 0 },
  { what: 'the user turns away from it at once', events: [open, leave], seconds: 0, failedStarts: 0 },
  { what: 'there is no network', events: [loseNetwork], seconds: 0, failedStarts: 0 },
  {
    what: 'the user turns away from it to get a newer version',
    events: [askForUpdate, leave],
    seconds: 0,
    failedStarts: 0,
  },
  { what: 'the user does not wait for it', events: [leave], seconds: 0, failedStarts: 1 },
  { what: 'it never comes', events: [], seconds: 60, failedStarts: 1 },
  { what: 'the app ends soon after it', events: [open], seconds: 4, failedStarts: 1 },
  { what: 'it can not be drawn', events: [open], breaks: true, seconds: 60, failedStarts: 1 },
])('a start is noted as $failedStarts failed ones when $what', async ({ events, breaks, seconds, failedStarts }) => {
  jest.useFakeTimers();
  // Has to come before the render, since loseNetwork takes the watch's listener from the recorded
  // calls.
  jest.spyOn(network, 'listen');
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React tells of the broken screen there
  await noteFailedStarts(1);
  firstScreen.expect();
  // The set outlives a row: a popup left by askForUpdate would let a later leave pass for a start
  // that got there.
  shownPopups.clear();
  const { rerender } = render(<Watched />);
  for (const happen of events) happen();
  if (breaks) expect(() => rerender(<Watched isBroken />)).toThrow('a gap in the content');
  // The first screen has to stand for 5000 ms: 5 seconds reach that timer and store 0, 4 seconds
  // end before it and leave 1. In the row that breaks, the error unmounts the watch and clears its
  // timer, so even 60 seconds leave 1.
  await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
  expect((await readLastRun(createTestStore().getState())).failedStarts).toBe(failedStarts);
});
