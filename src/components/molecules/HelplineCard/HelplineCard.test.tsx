/*
 * Renders the helpline card with a store made for each case, and checks the texts shown and the
 * addresses given to `Linking.openURL`. `open` sets the market, the flags and the user before it
 * renders. The spy is reset for each test, so the calls it lists belong to that test alone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';

import type { Market } from '@/config/markets';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { HelplineCard } from './HelplineCard';

/**
 * The number has spaces, brackets and hyphens to show that dialling drops them. The mail's subject
 * has its placeholder twice to show that just the first one is filled.
 */
const texts = {
  'co.common.helpline.title': 'Questions?',
  'co.common.helpline.number': '+48 (22) 123-45-67',
  'co.common.helpline.extension': 'ext. 5',
  'co.common.helpline.text': 'We are glad to help.',
  'co.common.helpline.text_time': 'Monday to Friday, 8 to 16',
  'co.common.helpline.email': 'help@shop.test',
  'common.helpline.emailSubject': 'Store {number}, {number}',
  'helpline.routetype_error_title': 'No delivery yet?',
  'helpline.routetype_error_text': 'Call us to plan one.',
};
/**
 * Wraps each text as `{ en: text }`, to fit the `currentLanguage` that `open` puts in the store.
 */
const translation = Object.fromEntries(Object.entries(texts).map(([key, en]) => [key, { en }]));

interface Opened {
  market?: Market;
  userId?: string;
  flags?: Record<string, string>;
  isRouteTypeError?: boolean;
}

function open({ market = 'Poland', userId, flags = {}, isRouteTypeError }: Opened = {}) {
  setMarket(market);
  // A flag's id includes the market: `Config.LineAppLink` becomes `FF.Poland.Config.LineAppLink`.
  const featureFlags = Object.entries(flags).map(([key, enable]) => ({ uid: `FF.${market}.${key}`, enable }));
  const store = createTestStore({
    global: { translation, currentLanguage: 'en', featureFlags },
    user: { userDetail: { customers: { id: '1', userId } } },
  });
  render(<HelplineCard helplineRouteTypeErrorText={isRouteTypeError} />, { wrapper: appProviders(store) });
}

const openURL = jest.spyOn(Linking, 'openURL');
// Resetting also drops what the mock returns, so the resolved promise is set again. No test opens
// a real address.
beforeEach(() => openURL.mockReset().mockResolvedValue(undefined));

// The market decides about the extension and the subtitle: Russia shows "ext. 5" but still dials
// the bare number, and Thailand leaves out the subtitle.
test.each<Opened & { shown: string[]; missing: string[] }>([
  { market: 'Poland', shown: [texts['co.common.helpline.text'], '+48 (22) 123-45-67'], missing: [] },
  { market: 'Russia', shown: ['+48 (22) 123-45-67 ext. 5'], missing: [] },
  { market: 'Thailand', shown: ['Monday to Friday, 8 to 16'], missing: ['We are glad to help.'] },
  {
    isRouteTypeError: true,
    shown: ['Call us to plan one.', 'No delivery yet? '],
    missing: ['We are glad to help.', 'Monday to Friday, 8 to 16', 'Questions? '],
  },
])('in $market, route-type error $isRouteTypeError, it dials the number alone', ({ shown, missing, ...opened }) => {
  open(opened);
  // `String` as normalizer switches off the default trimming, so the space at the end of "No
  // delivery yet? " is compared as well.
  for (const text of shown) expect(screen.getByText(text, { normalizer: String })).toBeOnTheScreen();
  for (const text of missing) expect(screen.queryByText(text, { normalizer: String })).toBeNull();

  fireEvent.press(screen.getByTestId('vw_helpline_number_call_button'));
  expect(openURL.mock.calls).toEqual([['tel:+48221234567']]);
});

// In a replacement string, `$&` and `$'` would be expanded by `replace`. The second case makes
// sure that such an id arrives as it is, and the third that a missing id leaves an empty place.
test.each([
  { userId: '48601@stores.test', subject: 'Store 48601, {number}' },
  { userId: "$&$'", subject: "Store $&$', {number}" },
  { userId: undefined, subject: 'Store , {number}' },
])('a mail from $userId names the store once', ({ userId, subject }) => {
  open({ userId, flags: { 'Profile.isEmailHelpRequired': 'true' } });
  fireEvent.press(screen.getByTestId('to_helpline_email'));
  expect(openURL).toHaveBeenCalledWith(`mailto:help@shop.test?subject=${subject}`);
});

test('mail and chat need their flags', () => {
  open();
  expect(screen.queryByTestId('to_helpline_email')).toBeNull();
  expect(screen.queryByTestId('vw_line_app_icon')).toBeNull();
});

// This store has neither a number nor a title, the one case in which the card draws nothing.
test('without any texts there is no card', () => {
  render(<HelplineCard />, { wrapper: appProviders(createTestStore()) });
  expect(screen.toJSON()).toBeNull();
});

test('opens the chat app', async () => {
  open({ flags: { 'Config.LineAppLink': 'chat://shop' } });
  // The await lets waiting promise steps run before the calls are checked.
  await fireEvent.press(screen.getByTestId('vw_line_app_icon'));
  expect(openURL.mock.calls).toEqual([['chat://shop']]);
});
