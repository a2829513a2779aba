/*
 * Supplies the small pieces that the order lists and the price summary are put together from:
 * product lines with their gifts, delivery terms, counts, tags and links. Each piece fetches its
 * own texts, and where needed its own formatter or store value, through hooks, so callers pass
 * little more than the data to show. Several draw nothing when they have nothing to say, which
 * lets callers place them without a check of their own.
 */
import { View } from 'react-native';

import { ProductDisplayCountCard, SecondaryLinkButton, TermsConditions, WavyBorder } from '@/components/atoms';
import { CheckoutProductCard, EstimatedDelivery, PromoProductsCard } from '@/components/molecules';
import { welcomePercentOf } from '@/features/basket/totals/welcomePercent';
import { CheckoutTag } from '@/features/checkout/components/CheckoutTag';
import { cutOffTimes } from '@/features/checkout/delivery';
import { useOrderTerms } from '@/features/checkout/hooks/useOrderTerms';
import type { Warehouse } from '@/features/orders/placing/types';
import { useCurrencyFormatter, useLanguage, useTranslate } from '@/hooks';
import type { CartProduct } from '@/pricing/basket/types';
import type { FreeProduct } from '@/pricing/promotions/types';
import { useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

// What a whole order and a split one are both drawn from.

export const keyOf = ({ id }: CartProduct) => String(id);

/**
 * Draws one card per gift, and nothing for an empty list. The same product can be given twice, so
 * the key joins id and place: product 12 at places 0 and 1 gets `12_0` and `12_1`.
 */
export function Gifts({ gifts }: { gifts: readonly FreeProduct[] }) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  return gifts
    .map((gift, place) => ({ gift, key: `${gift.product.id}_${place}` }))
    .map(({ gift, key }) => (
      <PromoProductsCard
        key={key}
        data={gift}
        freeOffer={Translate.PromoProductCard_Free_Offer}
        currentLanguageCode={currentLanguageCode}
        isLastItem={gift === gifts.at(-1)}
        style={styles.inset}
        testID={String(gift.product.id)}
      />
    ));
}

/**
 * A line's own gift is drawn right below it, through the same `Gifts` as the gifts of a whole
 * part, here with a list of one. The card above takes a different style only when such a gift
 * follows.
 */
function OrderLine({ line }: { line: CartProduct }) {
  const { Translate } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const { currencyFormat } = useCurrencyFormatter();
  return (
    <>
      <View style={styles.inset}>
        <CheckoutProductCard
          data={line}
          testID={keyOf(line)}
          translate={Translate}
          currencyFormat={currencyFormat}
          currentLanguageCode={currentLanguageCode}
          style={line.freeProduct && styles.aboveGift}
        />
      </View>
      {line.freeProduct && <Gifts gifts={[line.freeProduct]} />}
    </>
  );
}

/**
 * Lists call this as a plain function, so the hooks have to live in `OrderLine`, which is a real
 * component. Defined at module level, it also stays the same function between renders.
 */
export const renderLine = ({ item }: { item: CartProduct }) => <OrderLine line={item} />;

/** Where no day is named: when a warehouse delivers, and until when it takes orders for that. */
export function DeliveryTerms({ warehouse }: { warehouse?: Warehouse }) {
  const { Translate } = useTranslate();
  // Without a warehouse the selector yields undefined, and both the cut-off tag and the closing
  // rule are left out; the estimated delivery is shown either way. With a warehouse but no time
  // for it, only the tag is missing.
  const deliveryTime = useAppSelector(
    ({ order, store }) => warehouse && cutOffTimes(order.estimatedDeliveryDate, store.currentStore.location)[warehouse],
  );
  return (
    <>
      <EstimatedDelivery
        title={Translate.Checkout_split_order_common_delivery_desc}
        isCheckOutEstimatedDeliveryMsgVisible
        style={styles.section}
      />
      {!!deliveryTime && (
        <CheckoutTag
          kind="delivery"
          description={getMessageFromTemplate(Translate.Checkout_split_order_common_header_description, {
            deliveryTime,
          })}
          numberOfLines={2}
          testID={`cut_off_${warehouse}`}
        />
      )}
      {warehouse && <View style={styles.rule} />}
    </>
  );
}

export function ProductCount({ count }: { count: number }) {
  const { Translate } = useTranslate();
  return (
    <View style={styles.section}>
      <ProductDisplayCountCard productsCount={count} resultText={Translate.OrderView_product_catalogue_products} />
      <WavyBorder style={styles.border} />
    </View>
  );
}

export function WelcomeTag() {
  const { Translate } = useTranslate();
  const discount = useAppSelector(welcomePercentOf);
  // A percentage of zero or less means no tag, so callers can place this one unconditionally.
  if (discount <= 0) return null;
  const description = getMessageFromTemplate(Translate.Welcome_Discount_Title, { discount });
  return <CheckoutTag kind="discount" description={description} numberOfLines={2} testID="checkout_welcome_discount" />;
}

export function Wave() {
  return (
    <View style={styles.section}>
      <WavyBorder style={styles.border} />
    </View>
  );
}

/**
 * The wrapper around `onPress` keeps the press event from reaching a handler that is declared
 * without arguments.
 */
export function ContinueShopping({ onPress }: { onPress: () => void }) {
  const { Translate } = useTranslate();
  return (
    <SecondaryLinkButton
      title={Translate.BasketView_continue_shopping}
      onPress={() => onPress()}
      style={styles.continue}
      propTextStyle={styles.continueText}
      testID="btn_continue_shopping"
    />
  );
}

/**
 * `ending` is joined to the text with no space between, so a full stop passed in closes the
 * sentence directly.
 */
export function TermsLine({ ending = '' }: { ending?: string }) {
  const { Translate } = useTranslate();
  const navigateToMoreInfo = useOrderTerms();
  // The hook gives no handler when there are no terms to open, and the line then disappears
  // instead of showing a dead link. This check has to come after the hooks, which must run on
  // every render.
  if (!navigateToMoreInfo) return null;
  return (
    <TermsConditions
      content={Translate.registrationView_term_and_condition + ending}
      subTitle={Translate.Checkout_More_Information}
      onPress={navigateToMoreInfo}
      style={styles.terms}
    />
  );
}
