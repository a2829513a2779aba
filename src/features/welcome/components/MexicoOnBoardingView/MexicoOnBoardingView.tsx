/*
 * Feeds the market's onboarding slides to an auto-playing slider, which draws each one through
 * Slide: a looping animation above a title and a message.
 */
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { AppIntroSliderWithAutoPlay } from '@/components/organisms/AppIntroSliderWithAutoPlay';
import { useMexicoOnBoarding } from '@/features/welcome/hooks/useMexicoOnBoarding';
import type { OnBoardingSlide } from '@/features/welcome/hooks/useOnBoardingDataProvider';
import { Animation } from '@/platform/animation';

import { styles } from './styles';

/** What the app offers, told in slides that turn by themselves. */
export function MexicoOnBoardingView() {
  // The hook looks the slides up by site number and gives undefined for a site without an entry;
  // the default then hands the slider an empty list.
  const { slidesData = [] } = useMexicoOnBoarding();
  return (
    <AppIntroSliderWithAutoPlay
      data={slidesData}
      renderItem={({ item }) => <Slide {...item} />}
      autoPlayInterval={5000}
      dotStyle={styles.dot}
      activeDotStyle={styles.activeDot}
      testID="vw_app_intro_slider"
    />
  );
}

/**
 * Takes the slide's fields as separate props because renderItem spreads the item.
 */
function Slide({ title, message, lottieAnimation }: OnBoardingSlide) {
  return (
    <View style={styles.slide}>
      <Animation source={lottieAnimation} loop style={styles.animation} />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.message}>{message}</Text>
      </View>
    </View>
  );
}
