/*
 * Tests how three kinds of popup react when the app leaves the foreground, and that each showing
 * is recorded once. A fake `AppState` collects the listeners, and `becomes` plays a change of
 * state to them. The popups are wrapped to take the same properties, so one test body can serve
 * several of them.
 */
import { render } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';

import { BottomSheetModal } from '@/components/atoms/BottomSheetModal';
import { Modal } from '@/components/atoms/Modal';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { recorder } from '@/platform/recorder';
import { PageSight, type Sight } from '@/platform/window';
import { InSafeArea } from '@/testing/InSafeArea';

interface Popup {
  visible: boolean;
  close?: () => void;
  staysOpen?: boolean;
}

/**
 * The bottom sheet has no `staysOpen` here and reports closing through `onBackButtonPress`, so the
 * tests for staying open cover only the other two.
 */
const popups = {
  Modal: ({ visible, close, staysOpen }: Popup) => (
    <Modal visible={visible} onCloseModal={close} enableAppStatesBackgroundHandling={!staysOpen} />
  ),
  OverlayModal: ({ visible, close, staysOpen }: Popup) => (
    <OverlayModal
      visible={visible}
      onCloseModal={close}
      enableAppStatesBackgroundHandling={!staysOpen}
      renderBody={() => null}
    />
  ),
  BottomSheetModal: ({ visible, close }: Popup) => <BottomSheetModal isVisible={visible} onBackButtonPress={close} />,
};

/**
 * Whoever is subscribed at the moment. Removing a subscription deletes it from here, so a popup
 * that stops listening is no longer reached by `becomes`.
 */
const listeners = new Set<(state: AppStateStatus) => void>();
const becomes = (state: AppStateStatus) => {
  for (const listener of listeners) listener(state);
};

// Starts each test without listeners left by an earlier one, and puts the fake in place before
// anything renders.
beforeEach(() => {
  listeners.clear();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) };
  });
});

test.each(Object.entries(popups))('%s closes in the background while it shows', (_name, Popup) => {
  const close = jest.fn();
  const { rerender } = render(<Popup visible={false} close={close} />, { wrapper: InSafeArea });
  becomes('background');
  expect(close).not.toHaveBeenCalled();

  rerender(<Popup visible close={close} />);
  // Going to the background passes through `inactive` first; the two changes together must close
  // the popup only once.
  becomes('inactive');
  becomes('background');
  expect(close).toHaveBeenCalledTimes(1);

  // `close` is a mock that hides nothing, so the test hides the popup itself. The count staying at
  // 1 shows that a hidden popup no longer reacts.
  rerender(<Popup visible={false} close={close} />);
  becomes('background');
  expect(close).toHaveBeenCalledTimes(1);
});

// Each case changes one thing from a popup that would close: either it is told to stay open, or
// the page it belongs to is covered.
test.each<{ name: 'Modal' | 'OverlayModal'; reason: string; staysOpen?: boolean; sight?: Sight }>([
  { name: 'Modal', reason: 'where a phone call must not close it', staysOpen: true },
  { name: 'OverlayModal', reason: 'where a phone call must not close it', staysOpen: true },
  { name: 'Modal', reason: 'while a dialog covers it', sight: 'covered' },
  { name: 'OverlayModal', reason: 'while a dialog covers it', sight: 'covered' },
])('$name stays open $reason', ({ name, sight = 'shown', staysOpen = false }) => {
  const Popup = popups[name];
  const close = jest.fn();
  render(
    <PageSight value={sight}>
      <Popup visible close={close} staysOpen={staysOpen} />
    </PageSight>,
    { wrapper: InSafeArea },
  );
  becomes('background');
  expect(close).not.toHaveBeenCalled();
});

test.each([
  ['popup_opened', popups.Modal],
  ['bottom_sheet_opened', popups.BottomSheetModal],
])('"%s" is recorded once for each showing', (event, Popup) => {
  const recorded = jest.spyOn(recorder, 'event');
  // Counts by name, so other events that get recorded don't disturb the result.
  const count = () => recorded.mock.calls.filter(([name]) => name === event).length;
  const { rerender } = render(<Popup visible={false} />, { wrapper: InSafeArea });
  expect(count()).toBe(0);
  rerender(<Popup visible />);
  // A new `close` function on a popup that already shows is not another showing, so the count
  // stays at 1. Only hiding it and showing it again makes 2.
  rerender(<Popup visible close={() => {}} />);
  expect(count()).toBe(1);
  rerender(<Popup visible={false} />);
  rerender(<Popup visible />);
  expect(count()).toBe(2);
});
