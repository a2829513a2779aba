/*
 * Holds the two sections that frame the basket's lines inside the same list. The header shows the
 * count, the gift choices and the gifts earned by the basket as a whole; the footer stacks
 * deposits, returns, suggestions, rewards and totals, where flags, store and basket decide which
 * of the optional blocks appear. Both read the basket from the store themselves and get only
 * actions from outside.
 */
import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { View } from 'react-native';

import { WavyBorder } from '@/components/atoms';
import { BasketProductSummary, PrivacyPolicyFooter, PromoProductsCard } from '@/components/molecules';
import { YourDeposits } from '@/components/organisms';
import { useEnv } from '@/config/build';
import { ClearBasketType } from '@/config/constants/orders';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { GiftChoices } from '@/features/basket/components/gifts/GiftChoices';
import { CountAndClear } from '@/features/basket/components/lines/CountAndClear';
import { takesDeposits } from '@/features/basket/deposits/takesDeposits';
import type { BasketPart } from '@/features/basket/types';
import { ProductItem } from '@/features/catalogue/components/cards/ProductItem';
import { PriceWithVatBar } from '@/features/catalogue/components/lists/PriceWithVatBar';
import { BasketRewardSection } from '@/features/redeemedRewards/components/BasketRewardSection';
import { useFeatureFlagHook, useLanguage, useTranslate } from '@/hooks';
import { useAppSelector } from '@/state/hooks';

import { styles } from './styles';

/**
 * CartProducts spreads the whole set into both sections, though the header uses only
 * showClearAllPopup.
 */
export interface CartHandlers {
  showClearAllPopup(part: BasketPart): void;
  /** Empties one part without asking; the whole basket without one. */
  emptyBasket(part?: BasketPart): void;
  /**
   * isReturn chooses the catalogue that opens: the one for returns when true, the one for deposits
   * when false.
   */
  onAddRackToDeposit(isReturn: boolean): void;
  onCheckout(): void;
  handleContinueShopping(): void;
}

/** Above the lines: the count, and what the basket earns as a whole. */
export function CartHeader({ showClearAllPopup }: CartHandlers) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // The deposits are part of productsCount, so they are taken off here: 12 counted with 2 deposits
  // among them shows 10.
  const count = useAppSelector(({ productCart }) => productCart.productsCount - productCart.depositCount);
  // These gifts belong to no single line; a gift of one line is drawn below that line by
  // CartProducts. Their key joins promotion and product, so that the same product given by two
  // promotions still makes two distinct keys.
  const freeProducts = useAppSelector(state => state.productCart.cartProducts.freeProducts);

  return (
    <View style={styles.inset}>
      <CountAndClear
        count={count}
        text={Translate.OrderView_product_catalogue_products}
        clearTitle={Translate.Basket_clear_basket}
        onClear={() => showClearAllPopup(ClearBasketType.Products)}
        style={styles.count}
      />
      <WavyBorder style={styles.border} />
      <PriceWithVatBar title={Translate.HomeView_price_with_vat_text} style={styles.vatBar} />
      <GiftChoices />
      {freeProducts.map((gift, place) => (
        <PromoProductsCard
          key={`${gift.promoId} ${gift.product.id}`}
          data={gift}
          freeOffer={Translate.PromoProductCard_Free_Offer}
          currentLanguageCode={currentLanguageCode}
          isLastItem={place === freeProducts.length - 1}
          testID={String(gift.product.id)}
        />
      ))}
    </View>
  );
}

/** Below the lines: what the store hands back, and the totals. */
export function CartFooter({
  showClearAllPopup,
  emptyBasket,
  onAddRackToDeposit,
  onCheckout,
  handleContinueShopping,
}: CartHandlers) {
  const { Translate, DepositTranslation } = useTranslate();
  const { API_SITE_ID } = useEnv();
  const { Basket_Deposits, Show_Frequently_Bought_Section } = useFeatureFlagHook();
  const basket = useAppSelector(state => state.productCart);
  // returnAllowed alone decides on the returns block. It is independent of showDeposits, so the
  // footer can have both blocks, one of them or neither.
  const { afhStore, returnAllowed } = useAppSelector(state => state.store.currentStore);
  const hasFreeGoods = useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT);
  // The flag and takesDeposits must both agree. The result goes to the summary as well, so that
  // the block and the totals follow one decision.
  const showDeposits = Basket_Deposits && takesDeposits(basket, afhStore, API_SITE_ID);
  // Common to both uses of YourDeposits. The goods, the count and the part to empty differ, and
  // are passed at each use.
  const section = { translate: Translate, showClearAllPopup, onAddRackToDeposit };

  // The two emptying handlers have to name their part, because emptyBasket without one empties the
  // whole basket.
  return (
    <View style={styles.footer}>
      {showDeposits && (
        <YourDeposits
          {...section}
          deposits={basket.depositData}
          depositCount={basket.depositCount}
          isAfhStore={afhStore}
          DepositTranslation={DepositTranslation}
          emptyDepositBasket={() => emptyBasket(ClearBasketType.Deposits)}
        />
      )}
      {returnAllowed && (
        <YourDeposits
          {...section}
          isProductReturn
          deposits={basket.returnableProducts.cartproducts}
          productReturnsCount={basket.productReturnsCount}
          emptyReturnBasket={() => emptyBasket(ClearBasketType.Returns)}
        />
      )}
      {Show_Frequently_Bought_Section && (
        <View testID="vw_productItem_container">
          <ProductItem isSuggestedSKUCarousel showSeeAllBtn={false} cardStyle={styles.suggestedCard} />
        </View>
      )}
      {hasFreeGoods && (
        <BasketRewardSection rewardProducts={basket.extraData.rewardCartProducts} translate={Translate} />
      )}
      <BasketProductSummary
        showDeposits={showDeposits}
        onCheckout={onCheckout}
        handleContinueShopping={handleContinueShopping}
      />
      <PrivacyPolicyFooter />
    </View>
  );
}
