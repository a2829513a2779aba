/*
 * Draws one partner offer as a card with picture, title, code, details button and main action. The
 * card keeps no state and passes each press to its owner with the offer's id, so a fetched code
 * appears only when the owner hands in `data` that contains it.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Title } from '@/components/atoms/Title';
import { views } from '@/config/routes/views';
import type { OfferTexts } from '@/features/offers/components/OfferAction';
import { OfferAction, OfferCode } from '@/features/offers/components/OfferAction';
import type { RewardCatalogueItem } from '@/features/rewards/types';
import type { Id } from '@/pricing/products/types';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

interface OffersCardProps {
  data: RewardCatalogueItem;
  /**
   * Selects which language of the offer's title is shown.
   */
  currentLanguageCode: string;
  offersViewTranslation: OfferTexts;
  /**
   * The route type admits just the loyalty detail view, so the owner can rely on `loyaltyId` being
   * there.
   */
  redirectToView: (route: typeof views.loyaltyDetail, params: { loyaltyId: Id }) => void;
  /**
   * `address` is the offer's `loyaltyUrl`, which may be missing, so the owner has to cope with an
   * id alone.
   */
  handleApplyNow: (id: Id, address?: string) => void;
  handleViewCode: (id: Id) => void;
}

/** A partner's offer. */
export function OffersCard({
  data,
  currentLanguageCode,
  offersViewTranslation: texts,
  redirectToView,
  handleApplyNow,
  handleViewCode,
}: OffersCardProps) {
  // `OfferCode` and `OfferAction` read the same `loyaltyCoupon`, so the code and its copy button
  // appear together.
  return (
    <View testID={`vw_offer_${data.id}`} style={styles.card}>
      <FastImage imagePath={data.thumbnailImage} imageWrapperStyle={styles.picture} />
      <View style={styles.content}>
        <Title title={textIn(data.title, currentLanguageCode)} textStyle={styles.title} />
        <OfferCode code={data.loyaltyCoupon} />
        <Button
          title={texts.Offers_More_Info}
          onPress={() => redirectToView(views.loyaltyDetail, { loyaltyId: data.id })}
          style={styles.more}
          textStyle={styles.moreText}
          testID="btn_more_info"
        />
        <OfferAction
          offer={data}
          texts={texts}
          onViewCode={() => handleViewCode(data.id)}
          onApply={() => handleApplyNow(data.id, data.loyaltyUrl)}
        />
      </View>
    </View>
  );
}
