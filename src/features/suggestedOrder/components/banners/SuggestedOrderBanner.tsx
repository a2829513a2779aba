/*
 * Fills a BannerCard with an offer to take the suggested order. Two feature switches looked up by
 * site and one market flag shape the result, so the same banner can differ in wording, picture
 * size, button and icon. The press itself is left to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { addFeatureForCountry, useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import type { SiteId } from '@/config/markets';
import { ProductsType } from '@/pricing/basket/warehouses';
import type { Translations } from '@/translations/useTranslation';
import { getMessageFromTemplate } from '@/utils/texts';

import { BannerCard } from './BannerCard';
import { styles } from './styles';

interface SuggestedOrderBannerProps {
  translate: Translations['Translate'];
  showSuggestedOrderPopup(): void;
  bannerImage?: string;
  category?: string;
  API_SITE_ID: SiteId;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Offers the suggested order with one button. */
export function SuggestedOrderBanner({ translate, API_SITE_ID, ...props }: SuggestedOrderBannerProps) {
  const { isMexico } = useLocalFeatureFlag();
  // Switches several things together: the title that names the category, its weight, the picture's
  // shape, and the button's label and width.
  const namesCategory = addFeatureForCountry(keysForFeatureAddition.suggestedOrderBannerProductCountInfo, API_SITE_ID);
  // Adds the cart icon, which isMexico also does by itself, but the button's test id depends on
  // this switch alone.
  const hasCart = addFeatureForCountry(keysForFeatureAddition.suggestedOrderBannerWithCartImage, API_SITE_ID);
  // Any value other than BEVERAGES, undefined included, is worded as snacks. The result shows only
  // when namesCategory is true.
  const category =
    props.category === ProductsType.BEVERAGES
      ? translate.Already_In_Basket_Beverages
      : translate.Already_In_Basket_Snacks;

  // In the button's style array later entries win, so narrow overrides compact where both apply
  // and set the same property.
  return (
    <BannerCard
      text={
        namesCategory
          ? getMessageFromTemplate(translate.OrderView_one_click_title, { category })
          : translate.OrderView_express_order
      }
      textStyle={!namesCategory && styles.bold}
      image={props.bannerImage}
      imageStyle={namesCategory ? styles.widePicture : styles.squarePicture}
      style={props.containerStyle}
    >
      <Button
        title={namesCategory ? translate.OrderView_select_button_title : translate.OrderView_add_to_basket}
        onPress={() => props.showSuggestedOrderPopup()}
        leftIcon={(isMexico || hasCart) && <Icon type={Icon.Types.Feather} name="shopping-cart" style={styles.cart} />}
        mainContainer={namesCategory ? styles.narrowBox : styles.buttonBox}
        style={[styles.button, isMexico && styles.compact, namesCategory && styles.narrow]}
        textStyle={styles.buttonText}
        testID={hasCart ? 'touchable_button' : 'add-basket-button'}
      />
    </BannerCard>
  );
}
