/*
 * Puts the suggested order offers on the page, together with the dialogs and the bottom sheet that
 * a press can lead to. State and handlers come from useSuggestedOrderBannerItem; this component
 * only wires them up. Banners hand their own press value to onSelect, and the express card wraps
 * its order as { suggestedOrder }, so both kinds of offer take the same path from there.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { Awaited } from '@/components/atoms/Awaited';
import { useEnv } from '@/config/build';
import { SuggestedOrderBanner } from '@/features/suggestedOrder/components/banners';
import { ExpressOrder } from '@/features/suggestedOrder/components/ExpressOrder';
import { SuggestedOrderBottomSheet } from '@/features/suggestedOrder/components/SuggestedOrderBottomSheet';
import { SuggestedOrderDialogs } from '@/features/suggestedOrder/components/SuggestedOrderDialogs';
import { useSuggestedOrderBannerItem } from '@/features/suggestedOrder/hooks/useSuggestedOrderBannerItem';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { share } from '@/theme';

interface SuggestedOrderBannerItemProps {
  /** Of each banner, and of the express card. */
  containerStyle?: StyleProp<ViewStyle>;
}

/** The store's suggested order, one tap away. */
export function SuggestedOrderBannerItem({ containerStyle }: SuggestedOrderBannerItemProps) {
  const { Translate: texts } = useTranslate();
  const { API_SITE_ID } = useEnv();
  const { offers, onSelect, dialogs, sheet } = useSuggestedOrderBannerItem();
  // The caller's style comes last, so it can replace the default top margin.
  const style = [styles.offer, containerStyle];

  // There are three cases. Without offers, just the dialogs and the sheet are mounted. With offers
  // that are not there yet, Awaited is told that it is loading and the dialogs and sheet are held
  // back. Once isThere is true, both parts are rendered.
  return (
    <>
      {offers && (
        <Awaited isThere={offers.isThere} isLoading={!offers.isThere}>
          {offers.banners.map(({ category, image, press }) => (
            <SuggestedOrderBanner
              key={category}
              translate={texts}
              category={category}
              bannerImage={image}
              API_SITE_ID={API_SITE_ID}
              containerStyle={style}
              showSuggestedOrderPopup={() => onSelect(press)}
            />
          ))}
          <ExpressOrder
            translate={texts}
            suggestedOrders={offers.expressOrders}
            showSuggestedOrderPopup={suggestedOrder => onSelect({ suggestedOrder })}
            style={style}
          />
        </Awaited>
      )}
      {(!offers || offers.isThere) && (
        <>
          <SuggestedOrderDialogs {...dialogs} />
          <SuggestedOrderBottomSheet testID="home-banner" {...sheet} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ offer: { marginTop: share(6) } });
