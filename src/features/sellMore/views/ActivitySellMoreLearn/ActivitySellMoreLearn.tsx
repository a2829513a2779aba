/*
 * Shows a heading, an introduction and a carousel of tip cards. The hook owns the loaded cards,
 * the resting position and the press handler; the view hands the position's setter to the carousel
 * and turns the position it gets back into card margins. The loader lies over the content while
 * the cards load, with the header left outside it.
 */
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Carousel, Loader, Text } from '@/components/atoms';
import { AnnouncementsCard } from '@/components/molecules';
import { Header } from '@/components/organisms';
import { LearnHeading, learnStyles } from '@/features/sellMore/components/LearnHeading';
import { useActivitySellMoreLearn } from '@/features/sellMore/hooks/useActivitySellMoreLearn';
import { useTranslate } from '@/hooks';
import { barHeight } from '@/theme';

import { styles, widths } from './styles';

export function ActivitySellMoreLearn() {
  const { loading, announcementsContent, snapItemIndex, setSnapItemIndex, handleOnPressCarouselItem } =
    useActivitySellMoreLearn();
  const { SellMoreViewTranslation: texts } = useTranslate();
  const { bottom } = useSafeAreaInsets();
  // Settles the margins for positions after the first: of three cards, position 1 gives between
  // and position 2 gives atLast. Position 0 is tested later, in the markup, and takes precedence,
  // so a single card gets atFirst although it is also the last.
  const afterFirst = snapItemIndex === announcementsContent.length - 1 ? styles.atLast : styles.between;

  return (
    <View style={learnStyles.page}>
      <Header isLeftContainer isTextContainer headerText={texts.HomeView_learnmore} />
      <View style={styles.content}>
        <ScrollView contentContainerStyle={{ paddingBottom: barHeight + bottom }}>
          <LearnHeading title={texts.sellMore_keyTips_learnMore_title} testID="tv_learn_more_title" />
          <Text testID="tv_learn_more_descriptions" style={learnStyles.text}>
            {texts.sellMore_keyTips_learnMore_descriptions}
          </Text>
          <AnnouncementsCard
            announcements={announcementsContent}
            arrowRight
            seeDetails={texts.see_details}
            widths={widths}
            activeSlideAlignment={Carousel.CONSTANTS.CENTER}
            itemContainerStyle={snapItemIndex === 0 ? styles.atFirst : afterFirst}
            onSnapToItem={setSnapItemIndex}
            onPress={handleOnPressCarouselItem}
          />
        </ScrollView>
        <Loader loading={loading} withModal={false} type={Loader.Types.ABSOLUTE} />
      </View>
    </View>
  );
}
