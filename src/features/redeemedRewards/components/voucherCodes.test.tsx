/*
 * Checks that voucher codes are masked in session recordings in three places: an offer, the popup
 * after an order and the reward history. Each case renders its element, finds the code on screen
 * and climbs to the nearest ancestor with an fsClass, which must be the masking one.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { OfferCode } from '@/features/offers/components/OfferAction';
import { rewardHistoryRow } from '@/features/redeemedRewards/rows';
import { SuccessPopup } from '@/features/rewardOrders/views/PlaceRewardOrderView/Popups';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { InSafeArea } from '@/testing/InSafeArea';
import { namedTexts } from '@/testing/namedTexts';

import { RewardHistoryCard } from './RewardHistoryCard';

const code = 'SNACK-2024';
const texts = namedTexts();

/**
 * Builds the row with the same function as the app, so the card gets real derived fields. That
 * function may give no row, and the throw then stops the test file at once instead of rendering
 * nothing.
 */
function historyCard() {
  const item = {
    id: 'r1',
    name: { en: 'Cinema' },
    orderNumber: '7',
    orderStatus: 'Delivered',
    cancellationReason: '' as const,
    orderDate: '2024-03-05',
    rewardType: 'digital',
    quantity: 1,
    counponInfo: [{ code }],
  };
  const reward = rewardHistoryRow(item, { texts, language: 'en', isTurkey: false });
  if (!reward) throw new Error('No row');
  return <RewardHistoryCard reward={reward} translate={texts} currentLanguageCode="en" />;
}

/**
 * The code sits inside markup here, as it can in a message. The handlers are empty because the
 * test never presses the popup's buttons.
 */
const popup = {
  visible: true,
  isFreeGood: false,
  header: 'Yours',
  secondaryMsg: `<b>${code}</b>`,
  imgSourceUrl: undefined,
  primaryBtnTitle: 'History',
  secondaryBtnTitle: 'Home',
  handlePrimaryBtnClick() {},
  handleSecondaryBtnClick() {},
  handleCrossBtnClick() {},
};

test.each<{ name: string; element: ReactElement; opensBy?: string }>([
  { name: 'an offer', element: <OfferCode code={code} /> },
  { name: 'the popup after an order', element: <SuccessPopup {...popup} /> },
  { name: 'the history', element: historyCard(), opensBy: 'icon-down' },
])('session recordings hide the voucher code of $name', async ({ element, opensBy }) => {
  const Providers = appProviders(createTestStore());
  render(
    <Providers>
      <InSafeArea>{element}</InSafeArea>
    </Providers>,
  );
  // The history shows its codes only when open, so this case presses the chevron first; the other
  // two show the code at once.
  if (opensBy) await userEvent.press(screen.getByTestId(opensBy));
  // A partial match, since the code may share its text with other characters.
  let shown = screen.getByText(code, { exact: false }).parent;
  // Stops at the first class found, so a nearer class that does not mask fails the test. Running
  // out of parents leaves nothing to compare and fails as well.
  while (shown && !shown.props.fsClass) shown = shown.parent;
  expect(shown?.props.fsClass).toBe('fs-mask');
});
