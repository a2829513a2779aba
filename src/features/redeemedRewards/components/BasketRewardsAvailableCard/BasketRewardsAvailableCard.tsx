/*
 * Shows a one-row notice with a picture, a title, a sentence holding a count, and a chevron. The
 * card keeps no state and reads no store: the caller supplies the rewards, the count, the picture
 * and the texts. Pressing the chevron hands the same reward list to the catalogue view as a route
 * parameter, so that view receives what this card was given.
 */
import { TouchableOpacity, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { views } from '@/config/routes/views';
import type { FreeGoodReward } from '@/features/orders/types';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { share, theme } from '@/theme';
import type { Translations } from '@/translations/useTranslation';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';

interface BasketRewardsAvailableCardProps {
  rewardProducts: FreeGoodReward[];
  /**
   * Shown exactly as given. The card does not compare it with the length of rewardProducts, so the
   * caller has to keep the two in step.
   */
  rewardProductsAvailableCount: number;
  redeemedProductAvailableImageUrl?: string;
  /**
   * The whole text table, from which the card picks its title and the template of its sentence.
   */
  translate: Translations['Translate'];
  testID: string;
}

/** Says how many redeemed products are not in the basket yet, and leads to their list. */
export function BasketRewardsAvailableCard({
  rewardProducts,
  translate,
  testID,
  ...props
}: BasketRewardsAvailableCardProps) {
  const { RedirectToView } = useNavigate();
  // The template takes its values by name, and the shorthand below makes this constant's name the
  // key. A count of 3 is passed as products: '3', so renaming the constant would change the key as
  // well.
  const products = String(props.rewardProductsAvailableCount);
  return (
    <View {...identified(`vw_basket_rewards_available_card_container_${testID}`)} style={styles.card}>
      <View {...identified(`vw_basket_rewards_available_card_inner_container_${testID}`)} style={styles.row}>
        <View {...identified(`vw_basket_rewards_available_card_image_container_${testID}`)}>
          <FastImage imagePath={props.redeemedProductAvailableImageUrl} imageWrapperStyle={styles.picture} />
        </View>
        <View {...identified(`vw_basket_rewards_available_card_image_container_${testID}`)} style={styles.texts}>
          <Text {...identified(`title_text_${testID}`)} style={styles.title}>
            {translate.RewardProductsCatalogue_redeemed_dalvero_products_available}
          </Text>
          <Text {...identified(`description_text_${testID}`)} style={styles.text}>
            {getMessageFromTemplate(translate.RewardProductsCatalogue_x_redeemed_products_available, { products })}
          </Text>
        </View>
        <TouchableOpacity
          {...identified('redirect_to_reward_products_catalogue_view')}
          hitSlop={16}
          onPress={() => RedirectToView(views.rewardProductsCatalogueView, { rewardProducts })}
        >
          <Icon
            type={Icon.Types.EvilIcons}
            name="chevron-right"
            size={share(9.5)}
            color={theme.PRIMARY_COLOR}
            testID="img_right_arrow"
          />
        </TouchableOpacity>
      </View>
    </View>
  );
}
