/*
 * Draws up to two rows of promotion labels for a basket line by rendering ProductDiscountLabels
 * twice. The first pass gives the ordinary labels and is dropped with onlyLayered; the second
 * gives the tier's label and needs hasLayeredPromotion to hold for the discount.
 */
import type { ComponentProps } from 'react';

import { hasLayeredPromotion } from '@/features/catalogue/cards/promotionLabels';
import { ProductDiscountLabels } from '@/features/catalogue/components/cards/ProductDiscountLabels';

import { styles } from './styles';

type LineLabelsProps = Pick<
  ComponentProps<typeof ProductDiscountLabels>,
  'discount' | 'translate' | 'currentLanguageCode' | 'layeredPercentage' | 'isRewardProduct'
> & {
  /** Leaves all but the tier's label out. */
  onlyLayered?: boolean;
};

/** The promotion labels at the small picture of a line. */
export function LineLabels({ onlyLayered, layeredPercentage, isRewardProduct, ...labels }: LineLabelsProps) {
  // Whichever row comes first takes overPicture, the negative top margin, so the tier's row gets
  // it only when it stands alone. With onlyLayered and no layered promotion nothing is drawn.
  return (
    <>
      {!onlyLayered && (
        <ProductDiscountLabels
          {...labels}
          isRewardProduct={isRewardProduct}
          containerStyle={[styles.row, styles.overPicture]}
          contractualDiscountStyle={styles.badge}
          contractualPercentStyle={styles.badgeText}
        />
      )}
      {hasLayeredPromotion(labels.discount) && (
        <ProductDiscountLabels
          {...labels}
          isLayeredPromo
          layeredPercentage={layeredPercentage}
          containerStyle={[styles.row, onlyLayered && styles.overPicture]}
          rewardPointStyle={styles.layered}
        />
      )}
    </>
  );
}
