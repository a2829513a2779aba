/*
 * Decides which marks a product's discount earns and draws them as tags, a pill or a corner badge.
 * The promotion's tag is worked out apart from the contractual mark, so one product can carry
 * both. A card that also has a layered promotion draws this component twice, once plainly and once
 * with isLayeredPromo. Market flags, the store's permission and the basket then narrow down what
 * is shown.
 */
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { RewardPointsLabel } from '@/components/atoms/RewardPointsLabel';
import { useEnv } from '@/config/build';
import { addFeatureForCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { contractualPercentOf } from '@/features/catalogue/cards/contractualDiscount';
import { isBrowseOnly } from '@/features/catalogue/cards/isBrowseOnly';
import { getDiscountTitle, getLayeredTitle } from '@/features/catalogue/cards/promotionLabels';
import type { ProductDiscount } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import type { Translations } from '@/translations/useTranslation';
import { type Amount, floorFigure } from '@/utils/decimals';

import { ContractualBadge } from './ContractualBadge';
import { styles } from './styles';

interface ProductDiscountLabelsProps {
  /**
   * Null or undefined leaves out the whole row of tags, but not the voucher tag of a reward
   * product.
   */
  discount?: ProductDiscount | null;
  translate: Translations['Translate'];
  currentLanguageCode?: string;
  permission?: string | null;
  /** Draws the tag of a layered promotion, and nothing contractual. */
  isLayeredPromo?: boolean;
  /** What the basket has reached. */
  layeredPercentage?: Amount;
  /** The product's own page has a pill in place of the contractual badge. */
  isProductProof?: boolean;
  /**
   * Holds back the pill; the badge takes no notice of it.
   */
  hasSplitRule?: boolean;
  /**
   * Concerns the badge alone, and counts as true when left out.
   */
  canDisplayContractual?: boolean;
  /** The two texts of the pill. */
  contractualTitleText?: string;
  /**
   * Replaces the percentage as it stands, so the caller also brings any space that should part it
   * from the first text.
   */
  secondTitle?: string;
  isRewardProduct?: boolean;
  /** Of the row of tags. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Of every tag. */
  rewardPointStyle?: StyleProp<ViewStyle>;
  contractualDiscountStyle?: StyleProp<ViewStyle>;
  contractualPercentStyle?: StyleProp<TextStyle>;
}

/** The promotion's tag, or else that of the store's promotional adjustment. */
function OfferTag(props: ProductDiscountLabelsProps) {
  const { discount, translate, currentLanguageCode: language = '', layeredPercentage, rewardPointStyle } = props;
  const { isDiscountTypesForVanAndPreSell } = useFeatureFlags(useEnv().API_SITE_ID);
  const promotion = discount?.promotion;
  const giftsId = promotion?.buyXGetYFromList?.promoId;
  // Yields a plain boolean: true once the basket lists this promotion among those whose free gifts
  // it has earned. A promotion without a list of gifts never counts as earned.
  const hasGifts = useAppSelector(
    state => giftsId !== undefined && Boolean(state.productCart.cartProducts.freePromoIdsFromYList?.includes(giftsId)),
  );
  const title = props.isLayeredPromo
    ? getLayeredTitle(promotion, language, layeredPercentage, translate.OrderView_product_catalogue_layered_tag_message)
    : getDiscountTitle(promotion, language);

  // A store that only browses passes over the promotion but can still get the adjustment below. In
  // Chile, a fixed promotion of 10% with an adjustment of 5 therefore shows only '- 5%' to such a
  // store.
  if (title && !isBrowseOnly(props.permission)) {
    // The layered tag has its owner's colour, whatever else the product earns.
    const ground = !props.isLayeredPromo && (hasGifts ? styles.green : promotion?.bXgYPoints?.promo && styles.violet);
    // Earned gifts take precedence over points, so a product with both is green and has the check
    // mark. The layered tag has no ground of this kind and thus no check mark.
    const isCheckIcon = ground === styles.green;
    // A long message must not cover the picture; the product's own page has room for it. The icon takes a line's worth.
    const numberOfLines = isCheckIcon ? 3 : 2;
    // An undefined number of lines lifts the limit on the product's own page. The text turns white
    // only on a green or violet ground.
    return (
      <RewardPointsLabel
        title={title}
        isCheckIcon={isCheckIcon}
        numberOfLines={props.isProductProof ? undefined : numberOfLines}
        style={[styles.tag, ground, rewardPointStyle]}
        textStyle={[styles.tagText, ground && styles.white]}
        testID="adjustment_label_promotion"
      />
    );
  }

  const adjustment = discount?.promotionalDiscount?.percent ?? 0;
  // The adjustment needs a market that knows this type of discount: the same 5% gives a tag in
  // Chile and none in Spain.
  if (!isDiscountTypesForVanAndPreSell || adjustment <= 0) return null;
  return (
    <RewardPointsLabel
      title={`- ${adjustment}%`}
      style={[styles.tag, rewardPointStyle]}
      textStyle={styles.tagText}
      testID="adjustment_label_promotional_discount"
    />
  );
}

/** The tags and the badge that a card lays over a product's picture. */
export function ProductDiscountLabels(props: ProductDiscountLabelsProps) {
  const { discount, translate, isProductProof, canDisplayContractual = true, rewardPointStyle } = props;
  const { API_SITE_ID } = useEnv();
  const { hideContractualDiscountLabel } = useFeatureFlags(API_SITE_ID);
  const isCut = addFeatureForCountry(keysForFeatureAddition.contractualDiscountPercentInFloorFigure, API_SITE_ID);
  const percent = contractualPercentOf(discount);
  // The layered tag leaves the contractual mark to the plain labels drawn beside it; otherwise the
  // mark would appear twice.
  const isContractual = percent > 0 && !props.isLayeredPromo;
  const hasPill = isContractual && isProductProof && !props.hasSplitRule;
  // These conditions guard the badge and not the pill, which is why Poland shows the pill on the
  // product's page but no badge on a card.
  const allowsBadge = canDisplayContractual && !hideContractualDiscountLabel && !isBrowseOnly(props.permission);

  // The badge stays outside the row of tags because it is placed against the parent of this
  // component. In the pill, 12.999 is cut to 12.99% in Portugal and shown in full in Poland,
  // whereas the badge rounds to a whole number.
  return (
    <>
      {discount && (
        <View {...identified('product_fixed_discount_label_container')} style={[styles.row, props.containerStyle]}>
          <OfferTag {...props} />
          {hasPill && (
            <RewardPointsLabel
              useAttributedText
              title={props.contractualTitleText ?? translate.Product_contractual_discount_label}
              secondTitle={props.secondTitle ?? ` ${isCut ? floorFigure(percent) : percent}%`}
              style={[styles.tag, styles.lightBlue, rewardPointStyle]}
              testID="contractual_label_pill"
            />
          )}
        </View>
      )}
      {isContractual && !isProductProof && allowsBadge && (
        <ContractualBadge
          percent={percent}
          pictureStyle={props.contractualDiscountStyle}
          percentStyle={props.contractualPercentStyle}
        />
      )}
      {props.isRewardProduct && (
        <RewardPointsLabel
          title={translate.Product_QEL_voucher_label}
          style={[styles.tag, styles.violet, rewardPointStyle]}
          textStyle={[styles.tagText, styles.white, styles.small]}
          testID="adjustment_label_true"
        />
      )}
    </>
  );
}
