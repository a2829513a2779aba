/*
 * Draws a promotion's texts in the current language, from the excerpt down to an optional tag, and
 * below them a button for the basket. `usePromotionCardContent` decides by the promotion's id
 * whether the button appears and what it does, and also supplies the props of the question drawn
 * last. The colours come from the banner's parameters, and the caller's own styles arrive together
 * in `looks`.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { useLanguage } from '@/content/useLanguage';
import { BasketQuestion } from '@/features/basket/components/adding/BasketQuestion';
import { getPromotionBannerColors } from '@/features/catalogue/promotions/bannerColours';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { ContentItem } from '@/state/global/types';
import { color } from '@/theme';

import { content as styles } from './styles';
import { usePromotionCardContent } from './usePromotionCardContent';

/**
 * Each of the three style props is laid after the style it adjusts, so the caller wins. For the
 * title this holds even against the banner's colour.
 */
interface PromotionCardContentProps {
  promotion: ContentItem;
  isDescription?: boolean;
  /** Of a tag below the texts. */
  tagTitle?: string;
  textContainer?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  actionButtonStyle?: StyleProp<ViewStyle>;
}

/**
 * Without a colour this gives false, which a style array ignores, so the default colour stays.
 * With `red` it gives `{ color: 'red' }`, which wins by coming after the default.
 */
const inColour = (colour: string | undefined) => !!colour && { color: colour };

/** The texts of a banner, and the button that puts all its products into the basket. */
export function PromotionCardContent({ promotion, isDescription, tagTitle, ...looks }: PromotionCardContentProps) {
  // The two ids are not interchangeable: `id` only builds the names for tests and accessibility,
  // while `promotionID` is what the basket hook works with.
  const { id, excerpt, content, images, parameters, promotionID } = promotion;
  const { Translate } = useTranslate();
  // A text that is missing in this language is not replaced by another language: the subtitle and
  // title stay as empty elements.
  const { currentLanguageCode: language } = useLanguage();
  // The question is drawn outside the button's condition, so it is not unmounted if
  // `showAddToBasket` turns false while it is open.
  const { showAddToBasket, addProductsToBasket, question } = usePromotionCardContent(promotionID);
  // `textColor` serves both the title and the description; the tag and the button keep their fixed
  // colours.
  const { textColor, subTitleColor } = getPromotionBannerColors(parameters);
  const containerId = `carousel-promotion-text-container-${id}`;

  return (
    <View testID={containerId} accessibilityLabel={containerId} style={[styles.container, looks.textContainer]}>
      <View testID={`carousel-promotion-subtitle--${id}`} accessibilityLabel={`carousel-promotion-subtitle-${id}`}>
        <Text testID={`carousel-promotion-text-${id}`} style={[styles.subtitle, inColour(subTitleColor)]}>
          {excerpt?.[language]}
        </Text>
      </View>
      <Text testID={`carousel-promotion-title-${id}`} style={[styles.title, inColour(textColor), looks.titleStyle]}>
        {content?.[language]}
      </Text>
      {isDescription && (
        <Text testID={`carousel-promotion-description-${id}`} style={[styles.description, inColour(textColor)]}>
          {images[0]?.imageText?.[language]}
        </Text>
      )}
      {!!tagTitle && (
        <View
          testID="image_tag_label_container"
          accessibilityLabel="image_tag_label_container_access"
          style={styles.tag}
        >
          <Text
            // The brace is part of the name that tests know.
            testID="image_tag_reward_points_label}"
            accessibilityLabel="image_tag_reward_points_label_access"
            style={styles.tagText}
          >
            {tagTitle}
          </Text>
        </View>
      )}
      {showAddToBasket && (
        <Button
          title={Translate.OrderView_product_catalogue_add_to_basket}
          leftIcon={<Icon type={Icon.Types.Feather} name="shopping-cart" size={18} color={color._WHITE} />}
          onPress={addProductsToBasket}
          mainContainer={styles.buttonBox}
          style={[styles.button, looks.actionButtonStyle]}
          textStyle={styles.buttonText}
          testID="add_to_basket_btn_promo"
        />
      )}
      <BasketQuestion {...question} translate={Translate} />
    </View>
  );
}
