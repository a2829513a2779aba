/*
 * Chooses which discount labels stand on a product's description. There are up to three, drawn in
 * a fixed order: the general labels with the contractual percentage, the layered promotion's
 * label, and a banner about its highest tier. The product's discount decides on the first two, and
 * the layered price supplies the numbers for the others.
 */
import { Image } from 'react-native';

import { PromotionTagWrapper } from '@/components/atoms/PromotionTagWrapper';
import { Text } from '@/components/atoms/Text';
import { useEnv } from '@/config/build';
import { showNegativeContractualDiscount } from '@/config/byMarket/marketRules';
import { usePromotionMarks } from '@/features/basket/hooks/usePromotionMarks';
import { contractualPercentOf } from '@/features/catalogue/cards/contractualDiscount';
import { hasLayeredPromotion, hasOnlineFixedPromotion } from '@/features/catalogue/cards/promotionLabels';
import { ProductDiscountLabels } from '@/features/catalogue/components/cards/ProductDiscountLabels';
import { images } from '@/resources/images';
import { useAppSelector } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

import { styles } from './styles';
import type { DescriptionProps } from './types';

/** The contractual pill, the promotions' tags, and what it takes to reach the highest tier. */
export function Labels({ product, translate, currentLanguageCode, permission }: DescriptionProps) {
  const { API_SITE_ID } = useEnv();
  // Reduced to a boolean in the selector, so a changed rule redraws this only when it appears or
  // goes away.
  const hasSplitRule = useAppSelector(state => Boolean(state.order.splitRule));
  const { discountPercent, showBanner, maxPercentage, applicableQty } = usePromotionMarks(product).layeredPrice;
  const { discount } = product;
  // Decides below whether the first group is drawn, and is also the number shown in it.
  const percent = contractualPercentOf(discount);
  const isLayered = hasLayeredPromotion(discount);
  // Common to both label groups. The flag isProductProof is set here and not by the carousel
  // cards.
  const labels = { discount, translate, currentLanguageCode, permission, hasSplitRule, isProductProof: true };

  // The first group is left out only when there is no contractual percentage and an online fixed
  // promotion applies. Its number is rounded to two decimals and Number drops trailing zeros, so
  // 12.5 stays 12.5 and not 12.50. The banner needs both a layered promotion and showBanner, and
  // puts 0 for a value that is missing.
  return (
    <>
      {(percent > 0 || !hasOnlineFixedPromotion(discount)) && (
        <ProductDiscountLabels
          {...labels}
          secondTitle={` ${showNegativeContractualDiscount(API_SITE_ID, Number(percent.toFixed(2)))}%`}
          containerStyle={styles.labels}
        />
      )}
      {isLayered && (
        <ProductDiscountLabels
          {...labels}
          isLayeredPromo
          layeredPercentage={discountPercent}
          rewardPointStyle={styles.orange}
        />
      )}
      {isLayered && showBanner && (
        <PromotionTagWrapper style={styles.layeredBanner}>
          <Image source={images.discountIcon} resizeMode="contain" style={styles.discountIcon} />
          <Text numberOfLines={2} style={styles.layeredText}>
            {getMessageFromTemplate(translate.Product_proof_layered_discount, {
              discount: maxPercentage ?? 0,
              qty: applicableQty ?? 0,
            })}
          </Text>
        </PromotionTagWrapper>
      )}
    </>
  );
}
