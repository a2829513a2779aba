/*
 * Tests the product card together with the labels and the text block it is made of, each drawn
 * inside the app's providers with a real store. Tables cover the labels and prices by market, and
 * single tests change the basket on a mounted component to see it react. The last tests look at
 * the whole card: which way into the basket it offers, where a press leads, and which cards are
 * drawn again after a plus.
 */
import 'react-native-gesture-handler/jestSetup';

import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, Profiler, type ReactElement } from 'react';
import { View } from 'react-native';

import type { Market } from '@/config/markets';
import { updateCartAction } from '@/features/basket/actions';
import { item, shop } from '@/features/basket/testShop';
import { ProductCarouselCard } from '@/features/catalogue/components/cards/ProductCarouselCard';
import { ProductDiscountLabels } from '@/features/catalogue/components/cards/ProductDiscountLabels';
import { ProductTextContainer } from '@/features/catalogue/components/cards/ProductTextContainer';
import type { OrderProduct, ProductDiscount } from '@/pricing/products/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { namedTexts } from '@/testing/namedTexts';
import { setMarket } from '@/testing/setMarket';
import { shownTexts } from '@/testing/shownTexts';
import { color } from '@/theme';

import { ProductInfoCard } from './ProductInfoCard';

/**
 * Jest lifts the mock below above the imports and lets its factory refer to an outer variable only
 * if the name starts with "mock". The variable is read when a component calls the hook, by which
 * time it has its value.
 */
const mockRedirect = jest.fn();
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({ RedirectToView: mockRedirect }) }));

/**
 * A key without an entry here comes out as its own name, as the voucher label does in the table of
 * labels.
 */
const translate = namedTexts({
  Product_Per_Units: 'units',
  Product_Case: '/case',
  OrderView_product_catalogue_units_per_case: 'unit',
  OrderView_product_catalogue_layered_tag_message: 'Up to {discount}%',
  Product_contractual_discount_label: 'Yours',
});

/**
 * The market is set before the store and the render. The changes are spread last, so a test can
 * replace the basket too, and the store is returned for tests that go on to dispatch.
 */
function show(children: ReactElement, market: Market = 'Spain', changes: Parameters<typeof createTestStore>[0] = {}) {
  setMarket(market);
  const store = createTestStore({ productCart: shop, ...changes });
  render(children, { wrapper: appProviders(store) });
  return store;
}

const texts = () => shownTexts(screen.toJSON());

const says = (en: string) => ({ promo: { type: '', message: { en } } });
/**
 * The tiers differ in nothing but the percentage; each has the price 18 and the unit price 1.5.
 */
const tier = (discountPercent: number) => ({ price: 18, unitPrice: 1.5, discount: 6, tax: 0, discountPercent });
const layered = { ...says('More for less'), layeredPricing: [5, 10, 15].map(tier) };
const contractual = (percent: number) => ({ contractualDiscount: { value: 1, percent } });

describe('labels', () => {
  const fixed = { value: 1, percent: 10 };
  const adjusted = { promotionalDiscount: { value: 1, percent: 5 } };
  type Props = Partial<ComponentProps<typeof ProductDiscountLabels>>;

  // The rows show the order of preference: a gift message comes before a fixed discount, and a
  // fixed discount before points. An empty message is passed over, so the second row gives -10%.
  // The layered tag names the highest tier, 15%, until the basket has reached one, and then that
  // one, here 10%. The last column tells whether the badge is there, since in Spain it has no text
  // to compare.
  test.each<[Market, ProductDiscount | undefined, Props, string[], 'badge' | undefined]>([
    ['Spain', { promotion: { buyXGetY: says('2+1'), fixed } }, {}, ['2+1'], undefined],
    ['Spain', { promotion: { buyXGetY: says(''), fixed, bXgYPoints: says('Points') } }, {}, ['-10%'], undefined],
    ['Spain', { promotion: { bXgYPoints: says('Points'), layered } }, {}, ['Points'], undefined],
    ['Spain', { promotion: { layered }, ...contractual(5) }, { isLayeredPromo: true }, ['Up to 15%'], undefined],
    ['Spain', { promotion: { layered } }, { isLayeredPromo: true, layeredPercentage: 10 }, ['-10%'], undefined],
    ['Spain', { promotion: { layered: says('No tiers') } }, { isLayeredPromo: true }, [], undefined],
    ['Spain', adjusted, {}, [], undefined],
    ['Chile', { ...adjusted, ...contractual(5), promotion: { fixed } }, { permission: 'ce' }, ['- 5%'], undefined],
    ['Spain', contractual(12.5), {}, [], 'badge'],
    ['Mexico', contractual(12.5), {}, ['-13%'], 'badge'],
    ['Turkey', contractual(12.5), {}, ['13%'], 'badge'],
    ['Poland', contractual(12.5), {}, [], undefined],
    ['Poland', contractual(12.999), { isProductProof: true }, ['Yours', '12.999%'], undefined],
    ['Portugal', contractual(12.999), { isProductProof: true }, ['Yours', '12.99%'], undefined],
    ['Spain', contractual(5), { isProductProof: true, hasSplitRule: true }, [], undefined],
    ['Spain', undefined, { isRewardProduct: true }, ['Product_QEL_voucher_label'], undefined],
  ])('%#: %s', (market, discount, props, expected, badge) => {
    show(
      <ProductDiscountLabels discount={discount} translate={translate} currentLanguageCode="en" {...props} />,
      market,
    );
    expect(texts()).toEqual(expected);
    expect(screen.queryByTestId('contractual_label_container_badge') !== null).toBe(badge === 'badge');
  });
});

test('the tag of a choice of gifts gets its check mark when the basket has earned them', () => {
  // The promotion's id is what the label looks for among the gifts the basket has earned.
  const discount = { promotion: { buyXGetYFromList: { ...says('Choose'), promoId: 'choice' } } };
  const store = show(<ProductDiscountLabels discount={discount} translate={translate} currentLanguageCode="en" />);
  const mark = () => screen.queryByTestId('promoLabel_freebiesProduct_checkCircle_icon');
  expect(mark()).toBeNull();
  // The dispatch runs inside act so that the mounted label has drawn itself again before it is
  // queried. The mark was absent just before, so it must come from these five crisps.
  act(() => store.dispatch(updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 5 })));
  expect(mark()).not.toBeNull();
});

test('the layered tag is written in dark, also on a product that earns points', () => {
  const discount = { promotion: { layered, bXgYPoints: says('Points') } };
  const labels = { discount, translate, currentLanguageCode: 'en' };
  // Both labels get the same discount. The plain one is violet for its points and so has white
  // text; the layered one must not take over that colour.
  show(
    <>
      <ProductDiscountLabels {...labels} />
      <ProductDiscountLabels {...labels} isLayeredPromo />
    </>,
  );
  expect(screen.getByText('Points')).toHaveStyle({ color: color._WHITE });
  expect(screen.getByText('Up to 15%')).not.toHaveStyle({ color: color._WHITE });
});

describe('prices', () => {
  // The figures agree with a case of 12: 2 a unit makes €24, and 3 a unit makes €36 at the
  // external price.
  const cola = {
    ...item('cola'),
    netPrice: '€24',
    netPriceExternal: '€36',
    discountedBasePriceValue: 2,
    discountedBasePriceValueExternal: 3,
    conversionMultiplierToBase: 12,
  };
  const pricing = { price: 21, unitPrice: 1.75 };
  const reduced = { ...cola, discount: { fixedDiscount: { fixedDiscountPricing: pricing, promoFields: [] } } };
  const block = (props: Partial<ComponentProps<typeof ProductTextContainer>>) => (
    <ProductTextContainer data={cola} translate={translate} currencyFormat={amount => `€${amount}`} {...props} />
  );

  // A reached tier goes before the fixed price, so €18 stands where €21 would. An online promotion
  // leaves €24 as the main price but still lowers the unit price to €1.75. Poland puts the unit
  // price first, and a multiplier of 1 removes both it and the units per case.
  test.each<[Market, Parameters<typeof block>[0], string]>([
    ['Spain', {}, '€24 | 12 units/case | €2/unit'],
    ['Spain', { permission: 'ce' }, '12 units/case'],
    ['Spain', { data: reduced }, '€21 | €24 | 12 units/case | €1.75/unit'],
    ['Spain', { data: reduced, layeredPrice: tier(25) }, '€18 | €24 | 12 units/case | €1.5/unit'],
    ['Spain', { data: reduced, isOnlineFixedPromo: true }, '€24 | 12 units/case | €1.75/unit'],
    ['Spain', { data: reduced, isReturnable: true }, '- €24 | 12 units/case | €1.75/unit'],
    ['Spain', { data: reduced, depositPrice: '€5' }, '-€5 | 12 units/case | €1.75/unit'],
    ['Poland', {}, '€2/unit | €24 | 12 units/case'],
    ['Poland', { data: { ...cola, conversionMultiplierToBase: 1 } }, '€24'],
  ])('%#: %s', (market, props, expected) => {
    show(block(props), market);
    expect(texts().slice(1).join(' | ')).toBe(expected);
  });

  // The split rule is in the store from the start, and crisps alone leave €24 in place. Only after
  // nine colas join them do the case price and the unit price both change to the external ones.
  test('a beverage takes the external prices once the basket is split', () => {
    const store = show(block({}), 'Spain', { order: { splitRule: shop.extraData.splitRule } });
    act(() => store.dispatch(updateCartAction({ id: 'crisps', item: item('crisps'), quantity: 1 })));
    expect(texts()).toContain('€24');
    act(() => store.dispatch(updateCartAction({ id: 'cola', item: item('cola'), quantity: 9 })));
    expect(texts().slice(1)).toEqual(['€36', '12 units/case', '€3/unit']);
  });
});

describe('the card', () => {
  const card = (data: OrderProduct, permission?: string) => (
    <ProductInfoCard
      data={data}
      testID={data.id}
      translate={translate}
      currentLanguageCode="en"
      permission={permission}
    />
  );
  // One identifier for each way a card can end: view, add or sold out. Filtering this list shows
  // that the expected part is there and the other two are not.
  const parts = ['view_product_btn', 'vw_add_to_basketcola', 'vw_checkout_product_out_of_stock_cola'];

  // A store that only browses gets the view button even for a sold-out product. The picture leads
  // to the product's page in all three cases.
  test.each([
    { permission: 'ce', outStock: true, part: 'view_product_btn' },
    { permission: 'DO', outStock: true, part: 'vw_checkout_product_out_of_stock_cola' },
    { permission: undefined, outStock: false, part: 'vw_add_to_basketcola' },
  ])('for $permission, sold out $outStock: $part', ({ permission, outStock, part }) => {
    show(card({ ...item('cola'), outStock }, permission));
    expect(parts.filter(id => screen.queryByTestId(id))).toEqual([part]);
    fireEvent.press(screen.getByTestId('pic_redirect_to_proof'));
    expect(mockRedirect).toHaveBeenLastCalledWith('ProductProof', { productId: 'cola' });
  });

  test.each([
    { permission: 'ce', part: 'view_product_btncola' },
    { permission: 'DO', part: 'vw_add_to_basketcola' },
  ])('in a carousel for $permission: $part', ({ permission, part }) => {
    const settings = { translate, currentLanguageCode: 'en', permission };
    show(<ProductCarouselCard {...settings} products={[[item('cola')]]} autoplay={false} loop={false} />);
    expect(['view_product_btncola', 'vw_add_to_basketcola'].filter(id => screen.queryByTestId(id))).toEqual([part]);
  });

  // The product has both promotions, and exactly one promotion tag may remain. Its text, 'Up to
  // 15%', shows that the layered one survived.
  test('an online promotion hides the labels, but not the layered one', () => {
    const fixedDiscount = { ...says('Online'), fixedPricing: { isOnlineFixedPromo: true } };
    show(card({ ...item('cola'), discount: { promotion: { fixedDiscount, layered } } }));
    expect(screen.getAllByTestId('reward_points_text_adjustment_label_promotion')).toHaveLength(1);
    expect(texts()).toContain('Up to 15%');
  });

  // The sibling is the same nuts under another id, so both count towards one layered promotion.
  // The first plus reaches a tier and changes the sibling's price too; the second stays within
  // that tier and concerns only the card that was pressed. Crisps and cola must not be drawn
  // either time.
  test('a plus draws its own card again, and another only when that one reaches a tier', () => {
    jest.useFakeTimers();
    const drawn: string[] = [];
    const sibling = { ...item('nuts'), id: 'sibling', testID: 'sibling' };
    const cards = [item('nuts'), sibling, item('crisps'), item('cola')].map(product => (
      <Profiler key={product.id} id={String(product.id)} onRender={id => drawn.push(id)}>
        {card(product)}
      </Profiler>
    ));
    show(<View>{cards}</View>);
    fireEvent.press(screen.getByTestId('product_info_add_to_basket_btnnuts'));

    const drawnByPlus = () => {
      // Empties the array in place, because the profilers keep pushing into this same one.
      drawn.length = 0;
      fireEvent.press(screen.getByTestId('circle_btn_product_info_increase_product_quantity'));
      // The fake clock is moved on inside act, so that work the press has put off is done and
      // drawn before the list is read.
      act(() => jest.advanceTimersByTime(120));
      // A card may be drawn several times for one press; the set keeps each id once, in the order
      // of first drawing.
      return [...new Set(drawn)];
    };
    expect(drawnByPlus()).toEqual(['nuts', 'sibling']);
    expect(drawnByPlus()).toEqual(['nuts']);
    expect(screen.getByDisplayValue('18')).toBeTruthy();
  });
});
