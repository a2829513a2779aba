import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Loader } from '@/components/atoms/Loader';
import { useEnv } from '@/config/build';
import { useProductLoader } from '@/features/catalogue/hooks/loading/useProductLoader';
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

function Offers({ containerStyle }: SuggestedOrderBannerItemProps) {
  const { Translate: texts } = useTranslate();
  const { API_SITE_ID } = useEnv();
  const { banners, expressOrders, onSelect, dialogs, sheet } = useSuggestedOrderBannerItem();
  const style = [styles.offer, containerStyle];

  return (
    <>
      {banners.map(({ category, image, press }) => (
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
        suggestedOrders={expressOrders}
        showSuggestedOrderPopup={suggestedOrder => onSelect({ suggestedOrder })}
        style={style}
      />
      <SuggestedOrderDialogs {...dialogs} />
      <SuggestedOrderBottomSheet testID="home-banner" {...sheet} />
    </>
  );
}

/** The store's suggested order, one tap away. */
export function SuggestedOrderBannerItem(props: SuggestedOrderBannerItemProps) {
  const { isLoading } = useProductLoader();
  if (!isLoading) return <Offers {...props} />;
  return (
    <View style={styles.loader}>
      <Loader loading withModal={false} type={Loader.Types.COMPACT} size={Loader.Size.LARGE} />
    </View>
  );
}

const styles = StyleSheet.create({
  offer: { marginTop: share(6) },
  loader: { marginTop: share(6), marginBottom: share(10) },
});
