/*
 * Runs Window against the iPhone rules of SystemWindow.web, whose StrictWindow calls reportError
 * when one is broken. Steps redraw a tree of windows, let fake time pass and compare the texts
 * then on screen, while afterEach demands that reportError was not called. All tests share the
 * places under `screens`, so a window or dialog that stayed there would hold up the next test.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { leavePlace, openInTurn } from './dialogs';
import { screens } from './turns';
import { Window } from './Window';

// It has an iPhone's rules, and reports the one that was broken.
jest.mock('./SystemWindow', () => jest.requireActual('./SystemWindow.web'));

interface Shown {
  sheet?: boolean;
  /** Over the sheet. */
  calendar?: boolean;
  alert?: boolean;
  loader?: boolean;
  /** Of the sheet's own. */
  sheetLoader?: boolean;
}

/**
 * React runs the effects of siblings in the order drawn here, so of sheet and alert asked for
 * together the alert has the later request and stands first.
 */
const windows = ({ sheet = false, calendar = false, alert = false, loader = false, sheetLoader = false }: Shown) => (
  <>
    <Window visible={sheet}>
      <Text>sheet</Text>
      <Window visible={calendar}>
        <Text>calendar</Text>
      </Window>
      <Window visible={sheetLoader} isCover>
        <Text>loader</Text>
      </Window>
    </Window>
    <Window visible={alert}>
      <Text>alert</Text>
    </Window>
    <Window visible={loader} isCover>
      <Text>loader</Text>
    </Window>
  </>
);

/**
 * The order is that of this list, not of the stack. A text drawn twice makes queryByText throw, so
 * a loader can't be both a cover and a window unnoticed.
 */
const seen = () => ['sheet', 'calendar', 'alert', 'loader'].filter(text => screen.queryByText(text)).join(' ');

/** As long as the windows take. */
const wait = (milliseconds = 5000) => act(async () => jest.advanceTimersByTimeAsync(milliseconds));

const broken = jest.fn();

// One clock for the file: windows of the last test leave by it.
beforeAll(() => {
  jest.useFakeTimers();
  globalThis.reportError = broken;
});
beforeEach(() => {
  globalThis.actsAsIPhone = true;
});
afterEach(() => {
  // Moves still under way must end while the iPhone's rules hold.
  jest.runAllTimers();
  globalThis.actsAsIPhone = undefined;
  expect(broken).not.toHaveBeenCalled();
});

// `first` is what is seen before any move has ended, `last` when all have. For sheet, then sheet
// with alert: the sheet steps aside at once, so `first` is empty; the alert opens only when the
// sheet has gone.
test.each<{ name: string; steps: { shown: Shown; first: string; last: string }[] }>([
  {
    name: 'the window that is asked for last takes the place of the one beside it, which comes back',
    steps: [
      { shown: { sheet: true }, first: 'sheet', last: 'sheet' },
      { shown: { sheet: true, alert: true }, first: '', last: 'alert' },
      { shown: { sheet: true }, first: '', last: 'sheet' },
    ],
  },
  {
    name: 'of two that are asked for together one comes after the other',
    steps: [
      { shown: { sheet: true, alert: true }, first: 'alert', last: 'alert' },
      { shown: { sheet: true }, first: '', last: 'sheet' },
    ],
  },
  {
    name: 'an alert lies over a loader, which lasts',
    steps: [
      { shown: { loader: true }, first: 'loader', last: 'loader' },
      { shown: { loader: true, alert: true }, first: '', last: 'alert' },
      { shown: { loader: true }, first: '', last: 'loader' },
    ],
  },
  {
    name: 'a window closes after the one that stands on it',
    steps: [
      { shown: { sheet: true, calendar: true }, first: 'sheet', last: 'sheet calendar' },
      { shown: {}, first: 'sheet', last: '' },
    ],
  },
  {
    name: 'a window that is asked for again opens when it has gone',
    steps: [
      { shown: { alert: true }, first: 'alert', last: 'alert' },
      { shown: {}, first: '', last: '' },
    ],
  },
  {
    name: 'a loader covers the window in its way, and follows it',
    steps: [
      { shown: { sheet: true }, first: 'sheet', last: 'sheet' },
      { shown: { sheet: true, loader: true }, first: 'sheet loader', last: 'sheet loader' },
      { shown: { loader: true }, first: '', last: 'loader' },
    ],
  },
])('an iPhone: $name', async ({ steps }) => {
  render(windows({}));
  for (const { shown, first, last } of steps) {
    screen.rerender(windows(shown));
    // No time passes, but a place chooses the next window in a microtask, which has to run first.
    await wait(0);
    expect(seen()).toBe(first);
    await wait();
    expect(seen()).toBe(last);
  }
});

// At 100 ms apart the presses fall into moves. A place that opens or closes ignores a new wish
// until its move ends, then settles by the wish of that moment.
test('an iPhone: a press while a window still opens or fades ends as it was asked for last', async () => {
  render(windows({}));
  for (const isOpen of [true, false, true, false, true]) {
    screen.rerender(windows({ alert: isOpen }));
    await wait(100);
  }
  await wait();
  expect(seen()).toBe('alert');
});

test('an iPhone: a window whose owner goes makes room for the next', async () => {
  render(windows({ sheet: true, alert: true }));
  await wait();
  screen.rerender(
    <>
      <Window visible={false} />
      <Window visible>
        <Text>alert</Text>
      </Window>
    </>,
  );
  await wait();
  expect(seen()).toBe('alert');
});

test('an iPhone: a loader says in the window that it covers what it says by now', async () => {
  // Drawn once, so that it hears of the change by itself.
  const sheet = (
    <Window>
      <Text>sheet</Text>
    </Window>
  );
  const loading = (text?: string) => (
    <>
      {sheet}
      <Window visible={!!text} isCover>
        <Text>{text}</Text>
      </Window>
    </>
  );
  render(loading());
  await wait();
  screen.rerender(loading('one'));
  await wait();
  // The sheet's element is unchanged, so React skips it; drawAs tells the listeners while the
  // loader waits, and the sheet draws the new cover.
  screen.rerender(loading('two'));
  expect(screen.getByText('two')).toBeTruthy();
});

// On a sheet a cover stays waiting and is drawn inside it. As a window of its own it would still
// stand there when the sheet goes, which StrictWindow reports.
test('an iPhone: a window may go at any time with the loader that covers it', async () => {
  render(windows({ sheet: true, sheetLoader: true }));
  await wait();
  expect(seen()).toBe('sheet loader');
  screen.rerender(<Text>next screen</Text>);
  await wait();
  expect(screens.isStacked()).toBe(false);
});

test('an iPhone: a window waits for a dialog that is a screen, which could not make room', async () => {
  const open = jest.fn();
  render(windows({}));
  act(() => openInTurn('dialog', open));
  await wait();
  expect(open).toHaveBeenCalledTimes(1);
  // The dialog's place keeps its onTurn, which marks it as fixed: a later request doesn't push it
  // aside as it would a window.
  screen.rerender(windows({ alert: true }));
  await wait();
  expect(seen()).toBe('');
  act(() => leavePlace('dialog'));
  await wait();
  expect(seen()).toBe('alert');
});

test('an iPhone: what stands on a window closes before their screen leaves', async () => {
  render(windows({ sheet: true, calendar: true }));
  await wait();
  expect(screens.isStacked()).toBe(true);
  const leave = jest.fn();
  // The props still ask for both windows. Only the sheet's wish is taken back; the calendar
  // follows, since a place stays only while the one below it does.
  act(() => screens.clear(leave));
  await wait();
  expect(leave).toHaveBeenCalledTimes(1);
  expect(seen()).toBe('');
});

test('an iPhone: a screen that waits for its windows leaves before the next dialog opens, which would leave in its stead', async () => {
  render(windows({ sheet: true, calendar: true }));
  await wait();
  const order: string[] = [];
  // The dialog asks first but comes second: the end of the sheet's move tells the listener of
  // clear before the microtask that opens the dialog.
  act(() => {
    openInTurn('dialog', () => order.push('dialog'));
    screens.clear(() => order.push('screen'));
  });
  await wait();
  // No DialogScreen is drawn here that would give the place back.
  act(() => leavePlace('dialog'));
  expect(order).toEqual(['screen', 'dialog']);
});

test('an Android opens a window at once, whatever else stands', () => {
  globalThis.actsAsIPhone = undefined;
  render(windows({ sheet: true, calendar: true, alert: true, loader: true }));
  expect(seen()).toBe('sheet calendar alert loader');
});
