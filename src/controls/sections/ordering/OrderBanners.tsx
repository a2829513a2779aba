/*
 * Shows the banners for a suggested order and for an easy order, one above the other. Texts and
 * site id come from hooks, and the buttons lead nowhere.
 */
import { Asset } from 'expo-asset';
import { View } from 'react-native';

import { useEnv } from '@/config/build';
import { InMarket } from '@/controls/InMarket';
import { styles } from '@/controls/styles';
import { EasyOrderBanner, SuggestedOrderBanner } from '@/features/suggestedOrder/components/banners';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';

/**
 * Calls its hooks beneath InMarket. The suggested order's picture is passed as an address, so the
 * bundled image is resolved to its uri first.
 */
function Banners() {
  const { Translate: texts } = useTranslate();
  const { API_SITE_ID } = useEnv();
  return (
    <View style={[styles.wholeWidth, styles.group]}>
      <SuggestedOrderBanner
        translate={texts}
        API_SITE_ID={API_SITE_ID}
        bannerImage={Asset.fromModule(images.helpCenter).uri}
        showSuggestedOrderPopup={() => {}}
      />
      <EasyOrderBanner translate={texts} onButtonPress={() => {}} />
    </View>
  );
}

export default function OrderBanners() {
  return (
    <InMarket>
      <Banners />
    </InMarket>
  );
}
