/*
 * Checks what the points components show for given props, store types and feature flags. Tables of
 * cases are rendered and compared with the texts on screen, so a button too many fails as surely
 * as a missing one. The cards that read flags go through `draw`, which builds a store around them;
 * the others need no providers and are rendered directly.
 */
import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { useEnv } from '@/config/build';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';

import { PointsCard } from './PointsCard';
import { QuickActionButton } from './QuickActionButton';
import { RewardPointCard } from './RewardPointCard';
import { TargetsRewardBreakDownPoints } from './TargetsRewardBreakDownPoints';

/**
 * The expected button titles below are the keys of the texts, which is what these texts show.
 */
const translate = namedTexts();

/**
 * Renders inside navigation and the app's providers, with the flags placed in the store before the
 * first render.
 */
function draw(node: ReactNode, flags: Record<string, string | undefined> = {}) {
  const market = useEnv().COUNTRY_IDENTIFIER;
  // A flag is stored under its market, so 'ClubLoyalty.Program' becomes
  // `FF.<market>.ClubLoyalty.Program`.
  const featureFlags = Object.entries(flags).map(([key, enable = '']) => ({ uid: `FF.${market}.${key}`, enable }));
  render(<NavigationContainer>{node}</NavigationContainer>, {
    wrapper: appProviders(createTestStore({ global: { featureFlags } })),
  });
}

/**
 * Both are needed for a transfer; the second row of the table sets one of them and still expects
 * the trade button.
 */
const canTransfer = { isMultiStore: true, isTransferYourPoints: true };
const [trade, transfer] = ['RewardView_trade_your_rewards', 'RewardView_transfer_your_points'];

// The 0.7 row expects no button: the amount is above zero but below one whole point, and the help
// flag is off. In the last row the club leaves just the transfer button, which needs the prop as
// well as the flag.
test.each([
  { points: 5, props: {}, flags: {}, buttons: ['HomeView_tradePointsText'] },
  { points: 5, props: { isMultiStore: true }, flags: {}, buttons: ['HomeView_tradePointsText'] },
  { points: 5, props: canTransfer, flags: {}, buttons: [trade, transfer] },
  { points: 0, props: canTransfer, flags: {}, buttons: ['RewardPointsCard_zeroPoints_ctaButton_title'] },
  { points: 0.7, props: {}, flags: { 'Profile.NeedHelpRequired': 'false' }, buttons: [] },
  { points: 5, props: {}, flags: { 'ClubLoyalty.Program': 'true' }, buttons: [] },
  {
    points: 5,
    props: { ...canTransfer, ClubLoyalty_Program: true },
    flags: { 'ClubLoyalty.Program': 'true' },
    buttons: [transfer],
  },
])('$points points, $props, $flags: $buttons', ({ points, props, flags, buttons }) => {
  draw(
    <TargetsRewardBreakDownPoints {...props} translate={translate} totalRewardPoints={points} pointFormat={String} />,
    flags,
  );
  // The pattern picks out button titles by their keys, and `toEqual` fixes their number and their
  // order on screen.
  expect(screen.queryAllByText(/trade|transfer|ctaButton/).map(text => text.props.children)).toEqual(buttons);
  expect(!!screen.queryByTestId('club_loyalty_card')).toBe('ClubLoyalty.Program' in flags);
});

// Button and subtitle are both given each time, so `hideTradePointsBtn` alone decides between
// them.
test.each([
  [false, 'vw_trade_point_button', 'Trade'],
  [true, 'vw_free_goods_subtitle', 'Earn more'],
])('a balance card whose button is hidden: %p shows %s', (isHidden, id, text) => {
  draw(
    <RewardPointCard
      type={1}
      totalRewardPoints={5}
      buttonTitle="Trade"
      subTitle="Earn more"
      hideTradePointsBtn={isHidden}
    />,
  );
  expect(screen.getByTestId(id)).toHaveTextContent(text);
  // One match in all proves that the other text is absent.
  expect(screen.getAllByText(/Trade|Earn more/)).toHaveLength(1);
});

// Covers one button, both orders of two buttons, and the three ways of building titles. For CEDO
// in Russian the order button comes first and reads 'products'.
test.each([
  ['CE', 'es', ['view\ntargets', 'view\nproducts']],
  ['DO', 'tr', ['order']],
  ['CEDO', 'ru', ['products', 'targets']],
  ['CEDO', 'es', ['order\nproducts', 'view\ntargets']],
])('the quick actions of a %s store in %s', (storeType, language, titles) => {
  const texts = {
    HomeView_view: 'view',
    HomeView_targets: 'targets',
    HomeView_products: 'products',
    HomeView_order: 'order',
  };
  render(
    <QuickActionButton
      translate={texts}
      storeType={storeType}
      currentLanguageCode={language}
      onOrderClick={jest.fn()}
      onRewardClick={jest.fn()}
    />,
  );
  // Matches every text that isn't blank, so the list holds all titles in drawing order.
  expect(screen.getAllByText(/./).map(text => text.props.children)).toEqual(titles);
});

// The formatter below floors. Without the cut in PointsCard, -1234.9 would read -1235; 0.5 becomes
// 0 and so loses its plus sign.
test.each([
  [-1234.9, '-1234 pts'],
  [50, '+ 50 pts'],
  [0.5, '0 pts'],
  [undefined, '0 pts'],
])('a row of %s points', (points, text) => {
  render(
    <PointsCard
      data={{ id: 1, points, title: '', subtitle: '', date: '' }}
      pointsLabel="pts"
      pointFormat={value => String(Math.floor(value))}
    />,
  );
  expect(screen.getByText(text)).toBeTruthy();
});
