/*
 * Draws the lower part of a carousel card from an order product and the card settings. The
 * permission decides both halves: whether prices appear, and whether the action is a button to the
 * product's page or the control that adds to the basket. The prices come ready formatted from
 * shownPrice, and the market only changes their order and weight.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { ProductName } from '@/components/atoms/ProductName';
import { Text } from '@/components/atoms/Text';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { styles as addStyles } from '@/features/basket/components/adding/AddToBasket/styles';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { shownPrice } from '@/features/catalogue/cards/shownPrice';
import { controlIds } from '@/features/catalogue/components/cards/ProductInfoCard/shared';
import { useIsExternalPrice } from '@/features/catalogue/hooks/useIsExternalPrice';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import type { OrderProduct } from '@/pricing/products/types';
import type { AppliedLayeredTier } from '@/pricing/promotions/types';

import { styles } from './styles';
import type { CardSettings } from './types';

/**
 * The card settings are passed on whole to Prices, so both components share this one type.
 */
interface ProductCardContentProps extends CardSettings {
  orderProduct: OrderProduct;
  /**
   * Worked out by the caller, which also shows its percentage in the label over the picture, so
   * price and label agree.
   */
  layeredPrice: AppliedLayeredTier;
  /** Opens the product's own page. */
  onShow: () => void;
}

/**
 * A component of its own, so that its hooks run only for cards that show prices.
 */
function Prices({ orderProduct: product, layeredPrice, translate }: ProductCardContentProps) {
  const { isPoland } = useLocalFeatureFlag();
  const { currencyFormat } = useCurrencyFormatter();
  const isExternal = useIsExternalPrice(product.categoryType);
  const { price, struckPrice, unitPrice } = shownPrice(product, { currencyFormat, isExternal, layeredPrice });

  // Only for products of more than one base unit that have a unit price. With a multiplier of 1
  // this is false and React draws nothing.
  const perUnit = product.conversionMultiplierToBase > 1 && !!unitPrice && (
    <Text testID="carousel-card-unit-price" style={isPoland ? styles.leading : styles.secondary}>
      {`${unitPrice}/${translate.OrderView_product_catalogue_unit}`}
    </Text>
  );
  // Poland puts the unit price first in the leading style and the full price below it in the
  // secondary one. Elsewhere both order and styles are the other way round.
  return (
    <>
      {isPoland && perUnit}
      <View style={styles.priceLine}>
        <Text testID="carousel-card-price" style={isPoland ? styles.secondary : styles.leading}>
          {price}
        </Text>
        {!!struckPrice && (
          <Text testID={`total_price_text_${product.id}`} style={styles.struck}>
            {struckPrice}
          </Text>
        )}
      </View>
      {!isPoland && perUnit}
    </>
  );
}

/** Below a card's picture: name, prices and what the store can do with the product. */
export function ProductCardContent(props: ProductCardContentProps) {
  const { orderProduct: product, permission, translate } = props;
  const units = product.conversionMultiplierToBase;
  // Browse-only users get neither prices nor the basket control. Prices also need a permission to
  // be present, so they stay hidden while it is undefined or empty.
  const isOnlyShown = isBrowseOnly(permission);

  // The outer box spreads its two children apart, which keeps the action at the lower edge when
  // names differ in length. For 12 units the line under the prices starts with "12 ", and the two
  // texts after it are joined without a space.
  return (
    <View style={styles.content}>
      <View style={props.textContainerStyle}>
        <View style={styles.nameBox}>
          <ProductName
            name={product.displayName}
            size={product.displaySize}
            lines={3}
            style={styles.leading}
            testID="carousel-card-name"
          />
        </View>
        {!!permission && !isOnlyShown && <Prices {...props} />}
        {units > 1 && (
          <Text testID="carousel-card_base-unit-conversion" style={styles.secondary}>
            {`${units} ${translate.Product_Per_Units}${translate.Product_Case}`}
          </Text>
        )}
      </View>
      <View testID="carousel-card-action-button" style={[styles.action, props.actionContainerStyle]}>
        {isOnlyShown ? (
          <Button
            title={translate.OrderView_product_catalogue_view_product}
            onPress={props.onShow}
            style={[addStyles.button, styles.button]}
            textStyle={addStyles.buttonText}
            testID={`view_product_btn${product.id}`}
          />
        ) : (
          <AddToBasket
            {...controlIds}
            testIDContext="product_card"
            item={product}
            title={translate.OrderView_product_catalogue_add_to_basket}
            translate={translate}
            isSuggestedSKUCarousel={props.isSuggestedSKUCarousel}
            containerStyle={styles.control}
            innerContainerStyle={styles.stepper}
            btnStyle={styles.button}
          />
        )}
      </View>
    </View>
  );
}
