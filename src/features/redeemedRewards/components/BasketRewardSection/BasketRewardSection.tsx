/*
 * Draws the basket's reward section from up to three parts: the redeemed products in the basket, a
 * card for those still available, and a card with the points balance. The hook
 * useBasketRewardSection works out these parts from rewardProducts, and the component keeps no
 * state of its own. If all three would be empty, it renders nothing, not even the title.
 */
import { View } from 'react-native';

import { Title } from '@/components/atoms/Title';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { useLanguage } from '@/content/useLanguage';
import type { FreeGoodReward } from '@/features/orders/types';
import { RewardPointCard } from '@/features/points/components/RewardPointCard';
import { useTradePoints } from '@/features/points/hooks/useTradePoints';
import { BasketRewardsAvailableCard } from '@/features/redeemedRewards/components/BasketRewardsAvailableCard';
import { RewardProductsCatalogueCard } from '@/features/redeemedRewards/components/RewardProductsCatalogueCard';
import { useBasketRewardSection } from '@/features/redeemedRewards/hooks/useBasketRewardSection';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import type { Translations } from '@/translations/useTranslation';

import { styles } from './styles';

interface BasketRewardSectionProps {
  /**
   * Goes to the hook and, unchanged, to the card of available products; the product rows use the
   * hook's basketRewardProducts instead.
   */
  rewardProducts: FreeGoodReward[];
  translate: Translations['Translate'];
  /**
   * Becomes the end of the container's and the title's test ids.
   */
  testID?: string;
}

/** The basket's section for redeemed products, which travel with the order. */
export function BasketRewardSection({ rewardProducts, translate, testID = '' }: BasketRewardSectionProps) {
  // Whatever is not named here stays in "available" and is spread into BasketRewardsAvailableCard,
  // so a new value from the hook lands there as well unless it is taken out.
  const { basketRewardProducts, totalRewardPoints, hasPoints, canTrade, ...available } =
    useBasketRewardSection(rewardProducts);
  const { currentLanguageCode } = useLanguage();
  const { pointFormat } = useCurrencyFormatter();
  const { handleTradePointsClick } = useTradePoints();
  // One string does two jobs: empty, it leaves the trade button visible; filled, it hides the
  // button and serves as the subtitle. The translation therefore must not be empty, since the text
  // itself is what hides the button.
  const hint = canTrade ? '' : translate.Free_Goods_Earn_Points_Text;
  // Has to stay below the hooks, because React needs the same hooks to run on each render. Without
  // points, 0 basket products and 0 available ones add up to 0 and the section disappears; with
  // points it stays, showing the points card alone.
  if (!hasPoints && basketRewardProducts.length + available.rewardProductsAvailableCount === 0) return null;
  return (
    <View testID={`vw_basket_reward_section_container_${testID}`} style={styles.section}>
      <Title
        textStyle={styles.title}
        title={translate.Free_goods_basket_header_title}
        testID={`vw_basket_reward_section_title_${testID}`}
      />
      <WavyBorder style={styles.wave} />
      {basketRewardProducts.map(product => (
        <RewardProductsCatalogueCard
          key={product.id}
          isBasketCard
          data={product}
          translate={translate}
          currentLanguageCode={currentLanguageCode}
        />
      ))}
      {available.rewardProductsAvailableCount > 0 && (
        <BasketRewardsAvailableCard
          {...available}
          rewardProducts={rewardProducts}
          translate={translate}
          testID="basket_reward_section"
        />
      )}
      {hasPoints && (
        <RewardPointCard
          type={1}
          translate={translate}
          totalRewardPoints={totalRewardPoints}
          pointFormat={pointFormat}
          buttonTitle={translate.Free_Goods_Trade_Button_Text}
          onPressTradePointsClick={handleTradePointsClick}
          hideTradePointsBtn={!!hint}
          subTitle={hint}
          subTitleStyle={styles.hint}
          cardStyle={styles.points}
        />
      )}
    </View>
  );
}
