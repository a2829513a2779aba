/*
 * Shows a redeemed product with its expiry date and quantity, and lets the user put it in the
 * basket or take it out. The basket is the only record of whether it is chosen: the card reads the
 * line's quantity from there, and a press sends an add or a delete back through the product
 * counter. The catalogue draws this as a checkbox, while the basket draws a bin, and both call the
 * same toggle.
 */
import { TouchableOpacity, View } from 'react-native';

import { Dot } from '@/components/atoms/Dot';
import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { BinImage } from '@/features/basket/components/adding/BinImage';
import { useLineQuantity } from '@/features/basket/hooks/useLineQuantity';
import { useProductCounter } from '@/features/basket/hooks/useProductCounter';
import type { FreeGoodReward } from '@/features/orders/types';
import { images } from '@/resources/images';
import type { Translations } from '@/translations/useTranslation';
import { GetDate } from '@/utils/dates';
import { DateFormat } from '@/utils/dateTime';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

interface RewardProductsCatalogueCardProps {
  data: FreeGoodReward;
  translate: Translations['Translate'];
  currentLanguageCode: string;
  /** Has a bin in place of the check mark. */
  isBasketCard?: boolean;
}

/**
 * A label and its value on one line, used for the expiry date and the quantity.
 */
function TextInfoView({
  title,
  description,
  testID,
}: {
  title?: string;
  description?: string | number | null;
  testID: string;
}) {
  // Both parts are needed, since a label alone would say nothing. The test is for truthiness, so a
  // quantity of 0 hides the line just as null does.
  if (!title || !description) return null;
  return (
    <View {...identified(`vw_text_info_view_container_${testID}`)} style={styles.line}>
      <Text {...identified(`title_text_${testID}`)} style={styles.label}>
        {title}
      </Text>
      <Text {...identified(`description_text_${testID}`)} style={styles.value}>
        {description}
      </Text>
    </View>
  );
}

/** A redeemed product, which goes into the basket whole or not at all. */
export function RewardProductsCatalogueCard({
  data,
  translate,
  currentLanguageCode,
  isBasketCard = false,
}: RewardProductsCatalogueCardProps) {
  const { id, outStock } = data;
  const { handleAddToBasket, handleDeleteItem } = useProductCounter();
  // A missing quantity and 0 both count as not in the basket. As no copy is kept in the card, a
  // change made elsewhere in the basket also moves the tick, and an add that the basket refuses
  // leaves the box empty.
  const isInBasket = !!useLineQuantity(id, 'product');

  // Adds or removes the whole line, depending on what the basket held at the last render. No
  // quantity is passed by the card itself: it travels within the item, so a reward of 3 goes in as
  // 3, as the test beside this file checks.
  function toggle() {
    // An out-of-stock reward is left as it is. The checkbox is disabled too, but the bin gets no
    // such setting and relies on this check.
    if (outStock) return;
    // Adding and deleting share this description of the line, so both point at the same id and the
    // same kind of line. Only adding carries the free goods flag.
    const line = { id, item: data, isDepositInfoRack: false, isReturn: false };
    if (isInBasket) handleDeleteItem(line);
    else handleAddToBasket({ ...line, freeGoodRewardFlag: true });
  }

  // Applies only while the product is in stock; otherwise the disabled picture replaces it,
  // whether or not the product is in the basket.
  const tick = isInBasket ? images.checkboxActive : images.checkboxPassive;
  return (
    <View
      {...identified(`vw_rewards_products_catalogue_card_container_${id}`)}
      style={[styles.card, isBasketCard && styles.inBasket]}
    >
      <View {...identified(`vw_rewards_products_catalogue_card_inner_container_${id}`)} style={styles.row}>
        <View {...identified(`vw_rewards_products_catalogue_card_image_container_${id}`)}>
          <FastImage imagePath={data.imageURL} outStock={outStock} imageWrapperStyle={styles.picture} />
        </View>
        <View {...identified(`vw_rewards_products_catalogue_card_image_container_${id}`)} style={styles.texts}>
          <Text {...identified(`title_text_${id}`)} style={styles.name}>
            {textIn(data.name, currentLanguageCode)}
          </Text>
          <TextInfoView
            title={translate.RewardProductsCatalogue_expires_on}
            description={GetDate(data.rewardExpirationDate, DateFormat.DDMMYYYY)}
            testID={id}
          />
          <TextInfoView title={translate.RewardProductsCatalogue_quantity} description={data.quantity} testID={id} />
          {outStock && (
            <View {...identified(`vw_checkout_product_out_of_stock_${id}`)} style={styles.line}>
              <Dot containerStyle={styles.dotBox} dotStyle={styles.dot} />
              <Text {...identified(`txt_checkout_product_out_of_stock_${id}`)} style={styles.label}>
                {translate.Product_Out_Of_Stock}
              </Text>
            </View>
          )}
        </View>
        {isBasketCard ? (
          <BinImage
            onClick={toggle}
            testID={`img_right_${id}`}
            viewTestID={`img_right_container_${id}`}
            binImageWrapperStyle={styles.binFrame}
            binImageStyle={styles.bin}
          />
        ) : (
          <TouchableOpacity
            {...identified(`img_right_container_${id}`)}
            role="checkbox"
            aria-checked={isInBasket}
            disabled={outStock}
            onPress={toggle}
            hitSlop={16}
          >
            <FastImage
              source={outStock ? images.checkboxDisable : tick}
              isSourceVisible
              imageWrapperStyle={styles.tick}
            />
          </TouchableOpacity>
        )}
      </View>
    </View>
  );
}
