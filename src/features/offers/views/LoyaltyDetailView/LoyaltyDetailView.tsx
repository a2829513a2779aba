/*
 * Shows one loyalty offer in full, picked from the store by the id in the route's parameters.
 * Pictures and texts scroll, while the action area stays fixed beneath them. A coupon offer also
 * shows its code, and viewing that code places an order for the offer under a loader. The coupon
 * is not kept here: it is read from the store's offer, so it appears once that record holds it.
 */
import type { RouteProp } from '@react-navigation/native';
import { useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Loader } from '@/components/atoms/Loader';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ScrollView } from '@/components/organisms/ScrollView';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { useLanguage } from '@/content/useLanguage';
import { OfferAction, OfferCode } from '@/features/offers/components/OfferAction';
import { useOrder } from '@/features/orders/hooks/useOrder';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSingleRequest } from '@/hooks/timing/useSingleRequest';
import { links } from '@/platform/links';
import { useAppSelector } from '@/state/hooks';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

export function LoyaltyDetailView() {
  const { loyaltyId } = useRoute<RouteProp<RouteParameters, 'LoyaltyDetail'>>().params;
  // The comparison is strict, so the parameter must have the same type as the stored id: the
  // number 301 would not find '301'. Without a match the offer is undefined, and each use below
  // has to allow for that.
  const offer = useAppSelector(state => state.reward.loyaltyRewards.find(({ id }) => id === loyaltyId));
  const { OffersViewTranslation: texts } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  // One order runs at a time, so a second quick tap does not order a second code. Its isRunning
  // also drives the loader.
  const code = useSingleRequest(useOrder().createLoyaltyOfferOrder);
  // Used twice: as the heading and inside the sentence that tells how to redeem a coupon.
  const title = textIn(offer?.title, currentLanguageCode);

  return (
    <SafeView testID="vw_loyalty_detail" style={styles.screen}>
      <ScrollView showsScrollToTopButton scrollToTopButtonStyle={styles.toTop} contentContainerStyle={styles.content}>
        <FastImage imagePath={offer?.thumbnailImage} imageWrapperStyle={styles.picture} />
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.text}>{textIn(offer?.shortDescription, currentLanguageCode)}</Text>
        <WavyBorder style={styles.wave} />
        {offer?.isCouponBasedLoyaltyReward && (
          <>
            <Text style={styles.text}>
              {texts.Offers_To_Redeem} <Text style={styles.name}>{title}</Text> {texts.Offers_Please_Copy_Code}
            </Text>
            <OfferCode code={offer.loyaltyCoupon} />
          </>
        )}
      </ScrollView>
      <View style={styles.action}>
        <OfferAction
          offer={offer}
          texts={texts}
          onViewCode={() => code.run(loyaltyId)}
          onApply={() => offer?.loyaltyUrl && links.open(offer.loyaltyUrl)}
        />
      </View>
      <Loader loading={code.isRunning} />
    </SafeView>
  );
}
