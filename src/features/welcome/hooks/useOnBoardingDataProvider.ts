/*
 * Builds the welcome slides in the current language for the markets that greet with them. A caller
 * looks up a site id in the returned object; for Mexico, Argentina and Chile that read runs a
 * getter, which calls slidesOf to pair the texts with the market's own animations. The other
 * listed markets yield undefined, so a caller must be ready for no slides.
 */
import type { AnimationObject } from 'lottie-react-native';

import { type BySiteId, CountrySiteId } from '@/config/markets';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';

export interface OnBoardingSlide {
  title: string;
  message: string;
  lottieAnimation: AnimationObject;
}

/** The slides of each market that has some, by its site id. */
export function useOnBoardingDataProvider() {
  const { Translate: texts } = useTranslate();

  // The texts are the same in the three markets, and only the animation key takes in the market:
  // 'Chile' reads Onboarding_Chile_Slide1 to Onboarding_Chile_Slide4.
  const slidesOf = (market: 'Mexico' | 'Argentina' | 'Chile'): OnBoardingSlide[] => [
    {
      title: texts.MexicoOnboarding_onboarding_slide1_title,
      message: texts.MexicoOnboarding_onboarding_slide1_message,
      lottieAnimation: images[`Onboarding_${market}_Slide1`],
    },
    {
      title: texts.MexicoOnboarding_onboarding_slide2_title,
      message: texts.MexicoOnboarding_onboarding_slide2_message,
      lottieAnimation: images[`Onboarding_${market}_Slide2`],
    },
    {
      title: texts.MexicoOnboarding_onboarding_slide3_title,
      message: texts.MexicoOnboarding_onboarding_slide3_message,
      lottieAnimation: images[`Onboarding_${market}_Slide3`],
    },
    {
      title: texts.MexicoOnboarding_onboarding_slide4_title,
      message: texts.MexicoOnboarding_onboarding_slide4_message,
      lottieAnimation: images[`Onboarding_${market}_Slide4`],
    },
  ];

  // Read on demand, because the animations of a market load when its slides are made.
  const allMarketsData: Readonly<Partial<Record<number, OnBoardingSlide[]>>> = {
    // Each read makes a fresh array, so its identity can't serve as a stable dependency between
    // renders. Spreading the object would run all three getters at once.
    get [CountrySiteId.Mexico]() {
      return slidesOf('Mexico');
    },
    get [CountrySiteId.Argentina]() {
      return slidesOf('Argentina');
    },
    get [CountrySiteId.Chile]() {
      return slidesOf('Chile');
    },
    [CountrySiteId.Colombia]: undefined,
    [CountrySiteId.Brazil]: undefined,
    [CountrySiteId.Spain]: undefined,
    [CountrySiteId.Turkey]: undefined,
    [CountrySiteId.Russia]: undefined,
    [CountrySiteId.Portugal]: undefined,
    [CountrySiteId.NewZealand]: undefined,
    [CountrySiteId.DominicanRepublic]: undefined,
    [CountrySiteId.Romania]: undefined,
    [CountrySiteId.MexicoWholesaler]: undefined,
    [CountrySiteId.Thailand]: undefined,
    [CountrySiteId.Poland]: undefined,
  } satisfies BySiteId<OnBoardingSlide[] | undefined>;
  return { allMarketsData };
}
