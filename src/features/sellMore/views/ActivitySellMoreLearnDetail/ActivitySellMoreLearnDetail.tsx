/*
 * Shows one tip in full: title, picture, text and, for a file, a download button. The tip comes
 * whole through the route, so nothing is fetched to draw the page. Pressing the picture opens the
 * same address in a zoom popup, and the loader covers the time the download hook reports as busy.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonRightArrow, FastImage, Icon, Loader, Text } from '@/components/atoms';
import { identified } from '@/components/atoms/identified';
import { Header } from '@/components/organisms';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { LearnHeading, learnStyles } from '@/features/sellMore/components/LearnHeading';
import { ZoomPopup } from '@/features/sellMore/components/ZoomPopup';
import { useTipDownload } from '@/features/sellMore/hooks/useTipDownload';
import { useWording } from '@/features/sellMore/hooks/useWording';
import { barHeight } from '@/theme';
import { textIn } from '@/utils/texts';

import { styles } from './styles';

export function ActivitySellMoreLearnDetail() {
  // The caller decides isFile; the page doesn't work it out from the tip. It governs both the
  // source of the picture and whether the download button appears.
  const { item, isFile } = useRoute<RouteProp<RouteParameters, 'activitySellMoreLearnDetail'>>().params;
  const { attachmentLoader, handleDownloadFIle } = useTipDownload();
  // Only the visibility lives here; the popup gets its address on each render, whether open or
  // closed.
  const [isZoomed, setIsZoomed] = useState(false);
  const { texts, language } = useWording();
  const { bottom } = useSafeAreaInsets();
  // A file has its preview on the first attachment, other tips on the first image. The optional
  // chaining covers an empty list, which leaves picture undefined; the list itself must be there.
  const picture = isFile ? item.attachment[0]?.attachmentImage : item.images[0]?.image;

  return (
    <View style={learnStyles.page}>
      <Header isLeftContainer isTextContainer headerText={texts.HomeView_learnmore} />
      <LearnHeading title={textIn(item.title, language)} testID="tv_learn_more_detail_title" />
      <TouchableOpacity {...identified('img_learnmore')} activeOpacity={0.9} onPress={() => setIsZoomed(true)}>
        <FastImage imagePath={picture} resizeMode="stretch" imageWrapperStyle={styles.picture} testID="img_learnmore" />
      </TouchableOpacity>
      {isFile && (
        <ButtonRightArrow
          title={texts.fileDownload}
          iconType={Icon.Types.Feather}
          iconName="download"
          onPress={() => handleDownloadFIle(item)}
          touchableOpacityStyle={styles.download}
          testID="key_tips_download_button"
          touchableOpacityTestID="key_tips_download_button"
        />
      )}
      <ScrollView contentContainerStyle={{ paddingBottom: barHeight + bottom }}>
        <Text testID="tv_learn_more_detail_content" style={learnStyles.text} value={textIn(item.content, language)} />
      </ScrollView>
      <Loader loading={attachmentLoader} />
      <ZoomPopup
        visible={isZoomed}
        onClose={() => setIsZoomed(false)}
        address={picture}
        boxStyle={styles.zoomed}
        closeTestID="btn_modal_close"
      />
    </View>
  );
}
