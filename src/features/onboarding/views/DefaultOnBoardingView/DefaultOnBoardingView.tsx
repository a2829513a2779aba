/*
 * Shows the onboarding slides in a carousel, with a skip link above and one button below. The
 * button moves on until the last slide, where it closes the onboarding, as the link does at any
 * time. The carousel owns the movement: the button asks it through a ref, and it reports the slide
 * it stopped at, from which the button's title and action follow.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ButtonRightArrow, Carousel, RadialGradient, SafeView, SecondaryLinkButton } from '@/components/atoms';
import type { CarouselHandle } from '@/components/atoms/Carousel/Carousel';
import type { RouteParameters } from '@/config/routes/routeParameters';
import { OnBoardingSlide } from '@/features/onboarding/components/OnBoardingSlide';
import { useOnBoarding } from '@/features/onboarding/hooks/useOnBoarding';

import { styles } from './styles';

/** A few slides about the app for who is new to it. They end on the tabs. */
export function DefaultOnBoardingView() {
  // The parameters are read without a check, so this route has to be opened with them.
  const { params } = useRoute<RouteProp<RouteParameters, 'OnBoarding'>>();
  const { Translate: texts, ...onBoarding } = useOnBoarding(params.isDisableBackButton);
  const { width, height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // Null until the carousel is mounted, hence the optional call in the button.
  const carousel = useRef<CarouselHandle>(null);
  // Set by onSnapToItem alone. The press does not count up itself, so swipes and presses share one
  // source for the position.
  const [index, setIndex] = useState(0);

  // Can be empty, for instance when no slide carries the store's type. The footer is then not
  // drawn, and the skip link is the way out.
  const slides = onBoarding.getOnBoardingContent();
  // The first slide invites the user to learn how the app works; later ones just say next. A
  // single slide shows neither, because it is also the last.
  const nextTitle = index === 0 ? texts.Onboarding_Learn_how_app_works_label : texts.Onboarding_Next_btn_label;
  // With three slides, 0 and 1 are below 2 and move on, while 2 gets the closing button. Only that
  // one carries the btn_modal_done test id.
  const button =
    index < slides.length - 1
      ? { title: nextTitle, onPress: () => carousel.current?.next() }
      : {
          title: texts.Onboarding_get_started_label,
          onPress: onBoarding.closeModalAndMarkedShown,
          touchableOpacityTestID: 'btn_modal_done',
        };

  // The gradient is centred across and at 30% of the height: a window of 400 by 800 puts it at
  // 200, 240.
  return (
    <RadialGradient center={[width / 2, height * 0.3]}>
      <SafeView style={[styles.fill, { paddingTop: top }]}>
        <SecondaryLinkButton
          title={texts.Onboarding_skip_label}
          onPress={onBoarding.closeModalAndMarkedShown}
          style={styles.skip}
          propTextStyle={styles.skipText}
          testID="btn_modal_skip"
        />
        <ScrollView contentContainerStyle={styles.grow}>
          <Carousel
            ref={carousel}
            data={slides}
            carouselItem={({ item }) => (
              <OnBoardingSlide
                slide={item}
                language={onBoarding.currentLanguageCode}
                points={onBoarding.welcomePointsEarned}
              />
            )}
            onSnapToItem={setIndex}
            activeDotStyle={styles.activeDot}
            containerStyle={styles.grow}
            testID="vw_app_intro_slider"
          />
          {slides.length > 0 && (
            <View style={styles.footer}>
              <ButtonRightArrow
                {...button}
                titleNumberOfLines={2}
                style={styles.button}
                titleStyle={styles.buttonText}
                arrowRightStyle={styles.buttonText}
              />
            </View>
          )}
        </ScrollView>
      </SafeView>
    </RadialGradient>
  );
}
