/*
 * Drives the toasts through the real host, with known texts in the store and a fake clock.
 * `Screen` puts the hook's `showToast` in a module variable, `raise` calls it and `wait` moves the
 * clock. A test therefore has to render `Screen` before it raises a toast. The toasts live outside
 * the components, so each test is cleared up before the next.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { ToastType } from '@/config/codes/toastTypes';
import type { ToastOptions } from '@/hooks/toasts/toastOptions';
import { toasts } from '@/hooks/toasts/toasts';
import { useToast } from '@/hooks/toasts/useToast';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { ToastHost } from './ToastHost';

const texts = {
  'toast.promotion_toast_message': 'You earned free goods',
  'toast.layered_promotion_message': 'Your discount grew',
  email_notifications_off: 'No more mails',
  push_notifications_off: 'No more push messages',
  sms_notifications_off_message: 'You can turn them on again',
  'toast.credit_block_button_title': 'Review',
  'authenticate.something_went_wrong': 'Something went wrong',
};

/**
 * Gives each text the shape that the store holds, for example `email_notifications_off: { en: 'No
 * more mails' }`.
 */
const wrapper = appProviders(
  createTestStore({
    global: {
      translation: Object.fromEntries(Object.entries(texts).map(([key, en]) => [key, { en }])),
      currentLanguage: 'en',
    },
  }),
);

let showToast: (options: ToastOptions) => void;

/**
 * The second host plays the part of a popup's: it is mounted after the first and so becomes the
 * uppermost.
 */
function Screen({ hasPopup = false }) {
  showToast = useToast().showToast;
  return (
    <>
      <ToastHost />
      {hasPopup && <ToastHost />}
    </>
  );
}

/**
 * Toasts of one call are raised within a single `act`, before the screen is drawn again.
 */
const raise = (...raised: ToastOptions[]) => act(() => raised.forEach(showToast));
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * Keeps the order of its arguments, not that of the screen.
 */
const shown = (...texts: string[]) => texts.filter(text => screen.queryByText(text));

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  // None may reach the next test.
  act(() => toasts.hide());
  // Has to run before the real timers return, since the pending ones belong to the fake clock.
  wait(20_000);
  jest.useRealTimers();
});

test('two toasts raised at once are seen one after the other', () => {
  render(<Screen />, { wrapper });
  raise({ type: ToastType.PROMOTIONTOAST }, { type: ToastType.EMAIL_NOTIFICATIONS_OFF });

  const messages = ['You earned free goods', 'No more mails'];
  expect(shown(...messages)).toEqual(['You earned free goods']);
  wait(4900);
  expect(shown(...messages)).toEqual(['You earned free goods']);
  // Now 5400 ms have passed: the first toast has had its time and the second has taken its place.
  wait(500);
  expect(shown(...messages)).toEqual(['No more mails']);
});

test('of several congratulations only the last is seen', () => {
  render(<Screen />, { wrapper });
  raise({ type: ToastType.LAYEREDPROMOTION }, { type: ToastType.PROMOTIONTOAST });
  const messages = ['You earned free goods', 'Your discount grew'];
  expect(shown(...messages)).toEqual(['You earned free goods']);
  wait(5500);
  // Slid out, and followed by none.
  expect(shown(...messages)).toEqual(['You earned free goods']);
});

test('a toast that waits for the user gives way to the next, but not before it was seen', () => {
  render(<Screen />, { wrapper });
  raise({ type: ToastType.ERROR, autoHide: false, customProps: { title: 'Blocked' } });
  wait(4000);
  raise({ type: ToastType.PROMOTIONTOAST });
  expect(shown('Blocked')).toEqual(['Blocked']);
  // The first toast has now had 5300 ms, although it would have stayed without a successor.
  wait(1300);
  expect(shown('Blocked', 'You earned free goods')).toEqual(['You earned free goods']);

  // Lets the promotion's toast run out, so that the second half starts with none showing.
  wait(6000);
  raise({ type: ToastType.ERROR, autoHide: false, customProps: { title: 'Blocked' } });
  wait(60_000);
  expect(shown('Blocked')).toEqual(['Blocked']);
  raise({ type: ToastType.PROMOTIONTOAST });
  // After a minute the blocked toast was seen long enough, so the next one waits only for it to
  // slide out.
  wait(300);
  expect(shown('Blocked', 'You earned free goods')).toEqual(['You earned free goods']);
});

test('an error that several calls report is closed once', () => {
  render(<Screen />, { wrapper });
  const error: ToastOptions = {
    type: ToastType.API_401_ERROR,
    autoHide: false,
    customProps: { errorMsg: 'No answer' },
  };
  // The copies are new objects with equal members, so comparing the options by identity would not
  // find them to be the same error.
  raise(error, { ...error }, { ...error });
  expect(shown('No answer')).toEqual(['No answer']);

  fireEvent.press(screen.getByTestId('min_order_description_card_close_image_touchable'));
  // Were a copy still queued, its text would come back within this time.
  wait(10_000);
  expect(shown('No answer')).toEqual([]);
});

test('a toast outlives the popup that it was raised in', () => {
  const { rerender } = render(<Screen hasPopup />, { wrapper });
  raise({ type: ToastType.PROMOTIONTOAST });
  expect(shown('You earned free goods')).toEqual(['You earned free goods']);
  // Takes away the uppermost host; the one below becomes the top again and has to show the same
  // toast.
  rerender(<Screen />);
  expect(shown('You earned free goods')).toEqual(['You earned free goods']);
});

test('a popup that opens gives a toast no new time', () => {
  const { rerender } = render(<Screen />, { wrapper });
  raise({ type: ToastType.PROMOTIONTOAST }, { type: ToastType.LAYEREDPROMOTION });
  wait(4000);
  rerender(<Screen hasPopup />);
  // This makes 5400 ms since the toasts were raised, but only 1400 since the popup opened.
  wait(1400);
  expect(shown('You earned free goods', 'Your discount grew')).toEqual(['Your discount grew']);
});

test('the action of a toast runs when the toast is on its way out', () => {
  render(<Screen />, { wrapper });
  const seen: string[] = [];
  raise({
    type: ToastType.CREDIT_BLOCK_ERROR,
    onHide: () => seen.push('hidden'),
    customProps: { onReviewCreditPress: () => seen.push('review') },
  });
  fireEvent.press(screen.getByText('Review'));
  // The banner's button hides the toast first and then runs the action, so a caller's `onHide`
  // comes before it.
  expect(seen).toEqual(['hidden', 'review']);
});

test.each<{ options: ToastOptions; texts: string[] }>([
  {
    options: { type: ToastType.EMAIL_NOTIFICATIONS_OFF },
    texts: ['No more mails', 'You can turn them on again'],
  },
  {
    options: { type: ToastType.PUSH_NOTIFICATIONS_OFF, customProps: { title: 'Silence' } },
    texts: ['Silence', 'You can turn them on again'],
  },
  {
    options: { type: ToastType.ERROR, customProps: { title: '' } },
    texts: ['Something went wrong'],
  },
])('the texts of $options.type', ({ options, texts }) => {
  render(<Screen />, { wrapper });
  raise(options);
  // The added text is looked for in each case: with `Silence` given as the title, the kind's own
  // title must be gone.
  expect(shown(...texts, 'No more push messages')).toEqual(texts);
});
