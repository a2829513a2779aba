/*
 * Draws one order line as a card: picture, name with details below it, and price and quantity at
 * the end of the row. lineFigures settles whether the line was returned and which price and
 * quantity to print, and the returned mark then steers the unit price, the message, the price
 * colour and the frame. A refused line, rejected or out of stock, gets a message in place of its
 * unit price, while a returned one can show both.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { FastImage } from '@/components/atoms/FastImage';
import { ProductCardContentWrapper } from '@/components/atoms/ProductCardContentWrapper';
import { ProductCardWrapper } from '@/components/atoms/ProductCardWrapper';
import { ProductName } from '@/components/atoms/ProductName';
import { QuantityFrame } from '@/components/atoms/QuantityFrame';
import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { SwapSign } from '@/features/orders/components/drawings';
import { facts } from '@/features/orders/components/factStyles';
import { lineFigures } from '@/features/orders/history/detail/lineFigures';
import type { OrderHistoryProduct } from '@/features/orders/history/detail/orderLines';
import { GetStatusTranslate } from '@/features/orders/history/statusTexts';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { share } from '@/theme';

import { styles } from './styles';

interface OrderDetailProductCardProps {
  /**
   * Compared by reference because the card is memoized: a line changed in place would not be drawn
   * again, so pass a new object.
   */
  orderProduct: OrderHistoryProduct;
  /** Of the line's order. */
  detailOrderStatus?: string;
  /**
   * Handed to lineFigures together with the order's status and the site.
   */
  orderType?: string;
  /** The unit price under the name. */
  showDetails?: boolean;
  /**
   * Hiding the price also affects the quantity frame, which then turns red unless the line is out
   * of stock.
   */
  showPrice?: boolean;
  /**
   * Part of several test identifiers here, so it should differ from card to card.
   */
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * Says what befell a line that was returned or refused. The dot is amber for a return and red
 * otherwise.
 */
function DotWithMessage({ line, isReturned }: { line: OrderHistoryProduct; isReturned: boolean }) {
  const { Translate } = useTranslate();
  // Out of stock is tested first below, then rejection; a line that is neither got here as a
  // return, so RETURN is a sound last choice. A line both rejected and out of stock therefore
  // reads as out of stock.
  const fate = line.rejected ? ORDER_STATUS.REJECTED : ORDER_STATUS.RETURN;
  return (
    <View style={facts.line}>
      <Dot containerStyle={facts.dotBox} dotStyle={isReturned ? styles.amberDot : styles.red} />
      <Text style={styles.grey}>
        {GetStatusTranslate(line.isOutOfStock ? ORDER_STATUS.OUT_OF_STOCK : fate, Translate)}
      </Text>
    </View>
  );
}

/**
 * A promotional line shows the free tag instead of its unit price, but once returned it shows the
 * unit price again.
 */
function UnitPrice({ line, isReturned }: { line: OrderHistoryProduct; isReturned: boolean }) {
  const { Translate } = useTranslate();
  // A multiplier of 24 adds a dot and "24", the unit word, a slash and the case word. Zero or none
  // adds nothing; the double negation keeps a bare 0 from being rendered outside a Text, which
  // React Native does not allow.
  const perCase = line.conversionMultiplierToBase;
  return (
    <View style={[facts.line, facts.wrapping]}>
      {line.isPromotional && !isReturned ? (
        <RewardPointsLabel
          testID="promo_tag"
          title={Translate.OrderView_product_catalogue_free}
          style={styles.tag}
          textStyle={styles.tagText}
        />
      ) : (
        <Text style={styles.grey}>{line.unitPrice}</Text>
      )}
      {!!perCase && (
        <>
          <Dot containerStyle={facts.dotBox} dotStyle={facts.dot} />
          <Text style={styles.grey}>
            {`${perCase} ${Translate.OrderView_product_catalogue_unit}/${Translate.Product_Case}`}
          </Text>
        </>
      )}
    </View>
  );
}

/**
 * Picks the border of the quantity by the first rule that fits, so the order of the tests matters.
 */
function frameOf({ isOutOfStock, isPromotional }: OrderHistoryProduct, isReturned: boolean, showPrice: boolean) {
  // Out of stock lines stay without a frame even when their price is hidden; this must come before
  // the red case.
  if (isOutOfStock) return undefined;
  // A priced promotional line is yellow even if it was returned. With its price hidden it drops to
  // the next rule and turns red.
  if (showPrice && isPromotional) return styles.yellowFrame;
  // An ordinary line with a price that was not returned gets no frame.
  return !showPrice || isReturned ? styles.redFrame : undefined;
}

/** One line of a past order, with the marks that tell how it fared. */
export const OrderDetailProductCard = memo(function OrderDetailProductCard({
  orderProduct: line,
  detailOrderStatus: orderStatus,
  orderType,
  showDetails = true,
  showPrice = true,
  testID = '',
  style,
}: OrderDetailProductCardProps) {
  // The swap badge needs this flag as well as a replacement status on the line.
  const { productReplacementFeature } = useLocalFeatureFlag();
  const { isReturned, price, quantity } = lineFigures(line, { orderStatus, orderType }, useEnv().API_SITE_ID);
  // Removed and undeliverable lines are not refused: their picture gets the out of stock look as
  // well, but they keep the unit price if details are shown.
  const isRefused = line.rejected || line.isOutOfStock;

  return (
    <ProductCardWrapper wrapperStyle={style}>
      <ProductCardContentWrapper wrapperStyle={styles.row}>
        <View>
          <FastImage
            testID={testID}
            imagePath={line.imageUrl}
            outStock={!!(isRefused || line.removeStatus || line.IsNotDeliverableItem)}
            imageWrapperStyle={styles.picture}
          />
          {line.additionalItemStatus && productReplacementFeature && (
            <View testID={`vw_replacement_badge_${testID}`} style={styles.badge}>
              <SwapSign size={share(6)} />
            </View>
          )}
        </View>
        <View style={styles.texts}>
          <ProductName
            name={line.displayName}
            size={line.displaySize}
            style={styles.name}
            testID={`txt_order_line_name_${testID}`}
          />
          {showDetails && !isRefused && <UnitPrice line={line} isReturned={isReturned} />}
          {(isReturned || (showDetails && isRefused)) && <DotWithMessage line={line} isReturned={isReturned} />}
        </View>
        <View style={styles.figures}>
          {showPrice && (
            <Text testID={`txt_order_line_price_${testID}`} style={[styles.name, isReturned && styles.red]}>
              {price}
            </Text>
          )}
          <QuantityFrame testID={testID} quantity={quantity} style={frameOf(line, isReturned, showPrice)} />
        </View>
      </ProductCardContentWrapper>
    </ProductCardWrapper>
  );
});
