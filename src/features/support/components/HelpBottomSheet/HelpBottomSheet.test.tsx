/*
 * Renders the sheet with a test store and checks it from outside: when the floating button shows,
 * what reaches `Linking.openURL`, and how two mounted sheets open and close. Each test starts with
 * `open`, which sets the market before it builds the store and renders, then drives the sheet by a
 * press or by the dispatched help action. The `openURL` spy is shared by the tests and reset
 * before each, so its call lists start empty.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { Alert, Linking } from 'react-native';

import type { Market } from '@/config/markets';
import { showHelpBottomSheetAction } from '@/features/support/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { setMarket } from '@/testing/setMarket';

import { HelpBottomSheet } from './HelpBottomSheet';

/**
 * The number holds spaces, brackets and dashes, and the extension is apart, so that the shown
 * heading differs from the dialled string: '+48 (22) 123-45-67' has to end up as
 * `tel:+48221234567`.
 */
const texts = {
  'co.common.helpline.title': 'Questions?',
  'co.common.helpline.number': '+48 (22) 123-45-67',
  'co.common.helpline.extension': 'ext. 5',
  'helpline.whatsapp.title': 'Chat',
  'helpline.whatsapp.message': 'Hello',
  'helpline.whatsapp.failure.title': 'No chat app',
  'helpline.whatsapp.failure.message': 'Call us.',
};
/**
 * Puts each text under its language, so 'Chat' becomes `{ en: 'Chat' }`, to match
 * `currentLanguage: 'en'` in the store.
 */
const translation = Object.fromEntries(Object.entries(texts).map(([key, en]) => [key, { en }]));

interface Opened {
  market: Market;
  hasChat?: boolean;
  /**
   * At most two, since `open` slices a list of two names.
   */
  sheets?: number;
}

function open({ market, hasChat = false, sheets = 1 }: Opened) {
  setMarket(market);
  // The link is in the store even when `hasChat` is false, so the rows without chat prove that a
  // link alone doesn't bring up the chat row.
  const featureFlags = [{ uid: `FF.${market}.Config.WhatsAppLink`, enable: 'https://chat.test/1' }];
  const store = createTestStore({ global: { translation, currentLanguage: 'en', featureFlags } });
  const Providers = appProviders(store, hasChat ? ['enable-whatsapp-contact'] : []);
  render(
    <InSafeArea>
      <Providers>
        {['first', 'second'].slice(0, sheets).map(name => (
          <HelpBottomSheet key={name} testID={name} />
        ))}
      </Providers>
    </InSafeArea>,
  );
  // `act` lets the sheets render again before the test looks at them.
  return { askForHelp: () => act(() => store.dispatch(showHelpBottomSheetAction())) };
}

const floatingButton = () => screen.queryByTestId('btn_floating_help');
/**
 * Each open sheet has one close button, so the length of this list is the number of open sheets.
 */
const closeButtons = () => screen.queryAllByTestId('btn_modal_close_racks_and_coolers');

const openURL = jest.spyOn(Linking, 'openURL');
// The reset also drops a rejection set by an earlier test; the resolved promise stands for a link
// that opened.
beforeEach(() => openURL.mockReset().mockResolvedValue(undefined));

// Chile shows the button by its market, and Poland only once chat is on. Russia adds the extension
// to the heading, yet the dialled number stays the same.
test.each<Opened & { hasButton: boolean; heading: string }>([
  { market: 'Poland', hasButton: false, heading: 'Questions? +48 (22) 123-45-67' },
  { market: 'Russia', hasButton: false, heading: 'Questions? +48 (22) 123-45-67 ext. 5' },
  { market: 'Chile', hasButton: true, heading: 'Questions? +48 (22) 123-45-67' },
  { market: 'Poland', hasChat: true, hasButton: true, heading: 'Questions? +48 (22) 123-45-67' },
])('in $market, chat $hasChat: floating button $hasButton, and the number is dialled alone', opened => {
  const { askForHelp } = open(opened);
  expect(!!floatingButton()).toBe(opened.hasButton);
  askForHelp();
  expect(!!screen.queryByText('Chat')).toBe(!!opened.hasChat);
  fireEvent.press(screen.getByText(opened.heading));
  expect(openURL.mock.calls).toEqual([['tel:+48221234567']]);
});

test('a request for help opens every sheet, and closing one closes all; a button opens its own', () => {
  const { askForHelp } = open({ market: 'Chile', sheets: 2 });
  // Both sheets use the same button ids, so the search is limited to the second one; `getByTestId`
  // throws on two matches.
  const press = (button: string) => fireEvent.press(within(screen.getByTestId('second')).getByTestId(button));
  askForHelp();
  expect(closeButtons()).toHaveLength(2);
  press('btn_modal_close_racks_and_coolers');
  expect(closeButtons()).toHaveLength(0);

  press('btn_floating_help');
  // One and not two: the button's press is local to its sheet, unlike the dispatched request
  // above.
  expect(closeButtons()).toHaveLength(1);
  press('btn_modal_close_racks_and_coolers');
  expect(closeButtons()).toHaveLength(0);
});

test('who has no chat app is told, and the sheet stays open', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue();
  open({ market: 'Mexico', hasChat: true });
  fireEvent.press(screen.getByTestId('btn_floating_help'));
  // The async `act` waits for the promise from `openURL` to settle, so a failure would have raised
  // its alert by the next checks.
  await act(async () => fireEvent.press(screen.getByText('Chat')));
  expect(openURL.mock.calls).toEqual([['https://chat.test/1?text=Hello']]);
  expect(alert).not.toHaveBeenCalled();

  openURL.mockRejectedValue(new Error('no app'));
  await act(async () => fireEvent.press(screen.getByText('Chat')));
  // Compares title and message only, whatever else is passed to the alert.
  expect(alert.mock.calls.map(([title, message]) => [title, message])).toEqual([['No chat app', 'Call us.']]);
  expect(closeButtons()).toHaveLength(1);
});
