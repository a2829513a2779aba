/*
 * Draws one product of the basket, or of the suggested order, by filling the slots of
 * `BasketLineFrame`: heading, labels, stepper and prices. `useLinePrice` supplies the prices and
 * what the labels need, while `useHighlight` adds a background for a marked line. The exported
 * card wraps this in `memo` with its own comparison, so a change that the comparison leaves out is
 * not drawn.
 */
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';

import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { BasketLineFrame } from '@/features/basket/components/lines/BasketLineFrame';
import { LinePrices } from '@/features/basket/components/lines/BasketLineFrame/LinePrices';
import { LineLabels } from '@/features/basket/components/lines/LineLabels';
import { useLinePrice } from '@/features/basket/hooks/useLinePrice';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import type { BasketProduct } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';
import { useHighlight } from './useHighlight';

interface BasketProductCardProps {
  /** A priced line, or one of the suggested order. The stepper reads the quantity itself. */
  data: { id: Id | null; product: BasketProduct; herosFlag?: string; isSuggestedSKUCarousel?: boolean };
  testID: string;
  translate: Translations['Translate'];
  currentLanguageCode: string;
  /** The only product: with it goes the whole basket. */
  isLastProduct?: boolean;
  /**
   * Called in place of the single deletion, and only when `isLastProduct` is set too.
   */
  emptyBasket?: () => void;
  /** No bin, and the stepper changes the suggested order. */
  isSuggestedOrder?: boolean;
  style?: StyleProp<ViewStyle>;
}

function ProductLine({
  data,
  testID,
  translate,
  currentLanguageCode,
  isLastProduct,
  emptyBasket,
  isSuggestedOrder,
  style,
}: BasketProductCardProps) {
  const { product } = data;
  const id = data.id ?? '';
  const { handleDeleteItem } = useProductCounter();
  // Needed for the deposit alone. A missing deposit becomes NaN, which is not above 0, so it is
  // left out just as a deposit of 0 is.
  const { currencyFormat } = useCurrencyFormatter();
  const { isPoland } = useLocalFeatureFlag();
  const { prices, layeredPercentage, isOnlineFixedPromo } = useLinePrice(product);
  // Comes after `style` in the array below, so its background wins while the line is marked.
  const highlight = useHighlight(id, data.isSuggestedSKUCarousel);
  // The last product without an `emptyBasket` callback is still deleted by its id.
  const remove = () => (isLastProduct && emptyBasket ? emptyBasket() : handleDeleteItem({ id }));

  return (
    <BasketLineFrame
      product={product}
      testID={testID}
      translate={translate}
      style={[style, highlight]}
      onRemove={isSuggestedOrder ? undefined : remove}
      heading={
        data.herosFlag === 'Y' && (
          <RewardPointsLabel
            title={translate.SuggestedProduct_TryThis}
            style={styles.tryThis}
            textStyle={styles.tryThisText}
            testID={`SO_tryThisLabel_${testID}`}
          />
        )
      }
      labels={
        <LineLabels
          discount={product.discount}
          translate={translate}
          currentLanguageCode={currentLanguageCode}
          layeredPercentage={layeredPercentage}
          onlyLayered={isOnlineFixedPromo}
        />
      }
      control={
        <AddToBasket
          item={product}
          title={translate.OrderView_product_catalogue_add_to_basket}
          translate={translate}
          isSuggestedOrder={isSuggestedOrder}
        />
      }
    >
      <LinePrices
        {...prices}
        units={product.conversionMultiplierToBase}
        deposit={Number(product.depositPrice) > 0 ? currencyFormat(product.depositPrice) : undefined}
        unitPriceLeads={isPoland}
        testID={testID}
        translate={translate}
      />
    </BasketLineFrame>
  );
}

/**
 * Lifts the drawn fields out of `data`, so that a new wrapper around the same `product` object
 * causes no redraw. `isSuggestedSKUCarousel` is left out, as `useHighlight` reads it at the first
 * render only. A field newly drawn from `data` has to be added here, or its changes stay unseen.
 * The other props are compared by identity, so an `emptyBasket` or `style` made anew by the parent
 * does redraw the card.
 */
const drawnFrom = ({ data: { id, product, herosFlag }, ...others }: BasketProductCardProps) => ({
  ...others,
  id,
  product,
  herosFlag,
});

/** One product of the basket. Every change prices all lines anew, so a card compares only what it draws. */
export const BasketProductCard = memo(ProductLine, (last, next) => shallowEqual(drawnFrom(last), drawnFrom(next)));
