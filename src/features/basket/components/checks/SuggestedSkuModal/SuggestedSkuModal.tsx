/*
 * Offers one product in an overlay, with a quantity control and two answers: add it or decline.
 * `SuggestedSkuModal` puts `Offer` into the overlay and treats the overlay's own close like the
 * decline button. `Offer` draws the `Pitch` on top and the priced line below it. The quantity
 * control reports into a ref, and the add button reads that ref when pressed and hands a single
 * number to the caller.
 */
import { useRef } from 'react';
import { Keyboard, Pressable, View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';
import type { SuggestedProduct } from '@/features/basket/checks/suggestedProduct';
import { AddToBasket } from '@/features/basket/components/adding/AddToBasket';
import { LineLabels } from '@/features/basket/components/lines/LineLabels';
import { handleMinimumQuantity } from '@/features/basket/counter';
import { useLinePrice } from '@/features/basket/hooks/useLinePrice';
import { useIsAfter } from '@/hooks/timing/useIsAfter';
import { stayOpen } from '@/platform/window';
import type { Translations } from '@/translations/useTranslation';
import { unbroken } from '@/utils/texts';

import { styles } from './styles';

interface SuggestedSkuModalProps {
  /**
   * Feeds the pitch, the price, the labels and the quantity control, and also supplies the minimum
   * that `add` checks against.
   */
  data: SuggestedProduct;
  translate: Translations['Translate'];
  currentLanguageCode: string;
  /**
   * Gets the quantity last reported by the control if it reaches the product's minimum, otherwise
   * the one that `handleMinimumQuantity` works out.
   */
  AddProductToBasket(quantity: number): void;
  /** Also the close icon, and the app going to the background. */
  onNotNowThanks(): void;
  /** The user has left the basket without an answer. */
  onLeave(): void;
}

/**
 * The picture and slogan stand above the description band. The `!!` before the description
 * matters: an empty string would otherwise become a bare child of a `View`, where React Native
 * expects text to sit inside a `Text`.
 */
function Pitch({ data }: Pick<SuggestedSkuModalProps, 'data'>) {
  return (
    <>
      <View {...identified('vw_dont_miss_out_container')} style={styles.pitch}>
        <View {...identified('vw_dont_miss_out_sub_container')} style={styles.grow}>
          <Text numberOfLines={1} style={styles.slogan}>
            {data.skuDesc}
          </Text>
          <Text numberOfLines={4} style={styles.heading}>{`${data.displayName} ${unbroken(data.displaySize)}`}</Text>
        </View>
        <View {...identified('vw_dont_miss_out_image_container')}>
          <FastImage imagePath={data.imageUrl} imageWrapperStyle={styles.largePicture} testID="fast_image" />
        </View>
      </View>
      <View {...identified('vw_absolute_container')}>
        <View {...identified('vw_product_desc_container')} />
        {!!data.productDescription && (
          <View style={styles.band}>
            <Text numberOfLines={4} style={styles.description}>
              {data.productDescription}
            </Text>
          </View>
        )}
      </View>
    </>
  );
}

/** It opens under the finger that pressed on the way to the checkout: the second tap of a double one must not answer. */
const arrivalTime = 400;

/**
 * Needs a fresh mount for each offer, because the reported quantity and the arrival delay both
 * start with the mount.
 */
function Offer({ data, translate, currentLanguageCode, AddProductToBasket, onNotNowThanks }: SuggestedSkuModalProps) {
  const { prices, layeredPercentage } = useLinePrice(data);
  // A ref is enough, since a new quantity changes nothing that this component draws. The 0 stands
  // for "nothing reported yet" and makes `add` fall back to the minimum.
  const reported = useRef(0);
  // While this is false, `pointerEvents` is `none` on the outermost view. That covers its children
  // too, so neither the buttons nor the quantity control gets a touch.
  const hasArrived = useIsAfter(arrivalTime);

  function add() {
    const quantity = reported.current;
    // With a minimum of 6, a reported 8 is passed on as it is, while 4 or 0 goes to
    // `handleMinimumQuantity`. The test for more than 0 is needed as well: with a minimum of 0, an
    // untouched control would pass the second test and add nothing.
    AddProductToBasket(quantity > 0 && quantity >= data.minimumOrderQuantity ? quantity : handleMinimumQuantity(data));
  }

  // A tap on free space closes the keyboard, which the quantity field may have opened; the buttons
  // inside handle their own presses.
  return (
    <Pressable
      {...identified('vw_suggested_sku_main_container')}
      style={{ pointerEvents: hasArrived ? 'auto' : 'none' }}
      onPress={Keyboard.dismiss}
    >
      <Pitch data={data} />
      <View {...identified('vw_middle_container')} style={styles.middle}>
        <View {...identified('vw_product_card_items')} style={styles.row}>
          <View {...identified('vw_card_image')} style={styles.pictureColumn}>
            <FastImage imagePath={data.imageUrl} imageWrapperStyle={styles.picture} testID="fast_image" />
            <LineLabels
              discount={data.discount}
              translate={translate}
              currentLanguageCode={currentLanguageCode}
              layeredPercentage={layeredPercentage}
            />
          </View>
          <View {...identified('vw_product_title_size_container')} style={styles.grow}>
            <Text {...identified('txt_product_left_detail_title')} style={styles.name}>{`${data.displayName} `}</Text>
            <Text {...identified('txt_product_left_detail_size')} numberOfLines={1} style={styles.description}>
              {unbroken(data.displaySize)}
            </Text>
            <View style={styles.prices}>
              <Text style={styles.price}>{prices.price}</Text>
              {!!prices.struckPrice && (
                <Text {...identified('total_price_text_strikethrough')} style={styles.struck}>
                  {prices.struckPrice}
                </Text>
              )}
            </View>
          </View>
        </View>
        <AddToBasket
          isSkuModal
          item={data}
          onChangeQuantity={quantity => {
            // Only notes the number. It reaches the caller later, when the add button runs `add`.
            reported.current = quantity;
          }}
          title={translate.OrderView_product_catalogue_add_to_basket}
          translate={translate}
          testIDContext="suggested_sku"
          minusButtonTestID="decrease_product_quantity"
          textFieldTestID="change_product_quantity"
          plusButtonTestID="increase_product_quantity"
        />
        <Button
          title={translate.HomeView_add_to_basket}
          onPress={add}
          style={styles.add}
          textStyle={styles.addText}
          testID="btn_GoToBasket"
        />
        <Button
          title={translate.SuggestedSkuModal_not_now_thanks}
          onPress={() => onNotNowThanks()}
          textStyle={styles.declineText}
          testID="btn_NotNowThanks"
        />
      </View>
    </Pressable>
  );
}

/** Offers one more product on the way to the checkout. It is mounted for one offer. */
export function SuggestedSkuModal(props: SuggestedSkuModalProps) {
  // `visible` is fixed, so the caller takes the offer away by unmounting this component. The close
  // callback goes out as a decline, so it must be handled just like the "not now" button.
  return (
    <OverlayModal
      visible
      onCloseModal={props.onNotNowThanks}
      // Both answers lead to the checkout.
      onRequestClose={stayOpen}
      onLeave={props.onLeave}
      containerStyle={styles.body}
      renderBody={() => <Offer {...props} />}
    />
  );
}
