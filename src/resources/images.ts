/*
 * Holds one table of the app's pictures and animations, and a lookup for those that depend on the
 * market. Each entry is a function, which onDemand turns into a value under the same name. The
 * countries are not listed separately: they are taken from the AppIcon_ keys, as a type for the
 * compiler and as a key check at run time. The three market families therefore have to cover the
 * same countries, and marketImage joins family and country to find the entry.
 */
import type { AnimationObject } from 'lottie-react-native';
import type { ImageRequireSource } from 'react-native';

import { onDemand } from '@/utils/onDemand';

import { logoAnimation } from './animations/logoAnimations';

/**
 * Returns its argument unchanged; it is there for the type, since the result of a bare require is
 * untyped and would spread that to everyone who reads the entry.
 */
const file = (source: ImageRequireSource) => source;
/**
 * Does the same for Lottie compositions, so an onboarding slide cannot be passed where an image
 * source is expected.
 */
const slide = (source: AnimationObject) => source;

/** The pictures of the app by name. Each is loaded when its entry is first read. */
export const images = onDemand({
  // Metro finds assets at build time by the literal text inside require, so each path has to be
  // written out in full; one put together from a variable would not be bundled.
  placeholder: () => file(require('./images/placeholder.png')),
  targetPurpleFill: () => file(require('./images/Target-PurpleFill.png')),
  // Key and file name are independent, as here. Screens know only the key, so a picture can be
  // exchanged by changing its path alone.
  targetCompleteIcon: () => file(require('./images/unlockTick_Icon.png')),
  unlockIcon: () => file(require('./images/unlockIcon.png')),
  VideoPlayerIcon: () => file(require('./images/VideoPlayerIcon.png')),
  blueBackground: () => file(require('./images/blueBackground.png')),
  medalBgIcon: () => file(require('./icons/medalBg.png')),
  paymentIcon: () => file(require('./images/payment-icon.png')),
  accountUpdated: () => file(require('./images/account-updated.png')),
  brokenHeartImage: () => file(require('./images/broken-heart-w-shadow.png')),
  sortByIconImage: () => file(require('./icons/sortByIconImage.png')),
  filterIcon: () => file(require('./icons/filterIcon.png')),
  medalIconImage: () => file(require('./images/medal.png')),
  pointsEarnedIcon: () => file(require('./images/PointsEarnedIcon.png')),
  discountIcon: () => file(require('./images/discount-icon.png')),
  circleInfoIcon: () => file(require('./images/circle-info.png')),
  WarningIconBlack: () => file(require('./icons/warningBlack.png')),
  CheckIconBlack: () => file(require('./icons/checkBlack.png')),
  CancelIconBlack: () => file(require('./icons/cancelBlack.png')),
  vistrel_onboarding_cooler: () => file(require('./images/vistrel/vistrel_onboarding_cooler.png')),
  vistrel_onboarding_image: () => file(require('./images/vistrel/vistrel_onboarding_image.png')),
  noInternet: () => file(require('./images/noInternet.png')),
  // The RU pictures are entries of their own. Nothing here chooses between them and the plain
  // ones, so that is up to whoever reads the table.
  noInternetRU: () => file(require('./images/noInternetRU.png')),
  UpdateApp: () => file(require('./images/update-app.png')),
  UpdateAppRU: () => file(require('./images/update-app-ru.png')),
  contractualDiscountImage: () => file(require('./images/contractual-discount.png')),
  contractualDiscountWrapperImage: () => file(require('./images/contractualDiscountWrapper.png')),
  contractualDiscountIcon: () => file(require('./images/contractual-discount-icon.png')),
  helpCenter: () => file(require('./images/help-centre.png')),
  crunvelLogo: () => file(require('./images/providers/crunvel.png')),
  biscoraLogo: () => file(require('./images/providers/biscora.png')),
  dulmiraLogo: () => file(require('./images/providers/dulmira.png')),
  ballCopy: () => file(require('./images/ballCopy.png')),
  pmNotificationCardIcon: () => file(require('./images/PMCardIcon.png')),
  doNotificationCardIcon: () => file(require('./images/DOCardIcon.png')),
  digitalCouponIcon: () => file(require('./images/digital_coupon_tag.png')),
  bonusRewardIcon: () => file(require('./images/BonusRewardIcon.png')),
  bonusRewardHistoryIcon: () => file(require('./images/BonusRewardHistoryIcon.png')),
  bonusRewardFooterIcon: () => file(require('./images/bonusRewardFooterIcon.png')),
  historyIcon: () => file(require('./images/historyIcon.png')),
  shopIcon: () => file(require('./images/shopIcon.png')),
  medalIcon: () => file(require('./images/medalIcon.png')),
  checkboxActive: () => file(require('./images/checkbox-active.png')),
  checkboxPassive: () => file(require('./images/checkbox-passive.png')),
  checkboxDisable: () => file(require('./images/checkbox-disable.png')),
  resetCancelIcon: () => file(require('./images/reset-cancel.png')),
  successCheckIcon: () => file(require('./images/success-check.png')),
  resetLockIcon: () => file(require('./images/resetLockIcon.png')),
  CreditBalanceIcon: () => file(require('./icons/CreditBalanceIcon.png')),
  activityGamesLeaderboardIcon: () => file(require('./images/activity_games_leaderboard_icon.png')),
  gameBackground: () => file(require('./images/GameBackground.png')),
  WOF_Games_BG: () => file(require('./images/WOF_Games_BG.png')),
  // An animated GIF is an ordinary image asset to React Native, so it goes through file, unlike
  // the Lottie animations.
  Wheel_SuperFast: () => file(require('./gif/Wheel_SuperFast.gif')),
  knob: () => file(require('./images/knob.png')),
  // A font rather than a picture, taken from a package instead of the resources folder. Metro
  // gives an asset number for it as it does for an image, so file fits here too.
  SourceSansProRegularFont: () => file(require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf')),

  // The AppIcon_ keys decide which countries exist. A new one needs an entry here and in the two
  // families below, or the functions in families no longer compile. The spelling Columbia is part
  // of the key and is also the fallback in marketImage, so it can change only in all these places
  // together.
  AppIcon_Columbia: () => file(require('./logo/Latam/dalvero.png')),
  AppIcon_Brazil: () => file(require('./logo/Brazil/dalverobzl.png')),
  AppIcon_Spain: () => file(require('./logo/Spain/dalveroes.png')),
  AppIcon_Turkey: () => file(require('./logo/Turkey/dalverotr.png')),
  AppIcon_Russia: () => file(require('./logo/Russia/dalveroru.png')),
  AppIcon_Portugal: () => file(require('./logo/Portugal/dalveropt.png')),
  AppIcon_NewZealand: () => file(require('./logo/NewZealand/dalveronz.png')),
  AppIcon_Romania: () => file(require('./logo/Romania/Halvestra.png')),
  // Shares its picture with Columbia, Chile and Argentina, yet has its own key, so the lookup
  // needs no exceptions for shared logos.
  AppIcon_DominicanRepublic: () => file(require('./logo/Latam/dalvero.png')),
  AppIcon_Mexico: () => file(require('./logo/Mexico/dalveromx.png')),
  AppIcon_Chile: () => file(require('./logo/Latam/dalvero.png')),
  AppIcon_Thailand: () => file(require('./logo/Thailand/dalverotl.png')),
  AppIcon_Poland: () => file(require('./logo/Poland/dalveropl.png')),
  AppIcon_Argentina: () => file(require('./logo/Latam/dalvero.png')),

  // logoAnimation keeps what it has made by drawing and kind. Countries that name the same
  // drawing, such as Columbia and Chile, therefore get the very same spinner object.
  AppIconGif_Columbia: () => logoAnimation('Quelmar', 'spinner'),
  AppIconGif_Brazil: () => logoAnimation('Ostravel', 'spinner'),
  AppIconGif_Spain: () => logoAnimation('Brivanta', 'spinner'),
  AppIconGif_Turkey: () => logoAnimation('Morvelik', 'spinner'),
  AppIconGif_Russia: () => logoAnimation('Sentrova', 'spinner'),
  AppIconGif_Portugal: () => logoAnimation('Calvioro', 'spinner'),
  AppIconGif_NewZealand: () => logoAnimation('Trisnova', 'spinner'),
  AppIconGif_Romania: () => logoAnimation('Halvestra', 'spinner'),
  AppIconGif_DominicanRepublic: () => logoAnimation('Quelmar', 'spinner'),
  AppIconGif_Mexico: () => logoAnimation('Ferolanta', 'spinner'),
  AppIconGif_Chile: () => logoAnimation('Quelmar', 'spinner'),
  AppIconGif_Thailand: () => logoAnimation('Pradelune', 'spinner'),
  AppIconGif_Poland: () => logoAnimation('Tarnix', 'spinner'),
  AppIconGif_Argentina: () => logoAnimation('Quelmar', 'spinner'),

  // The same drawings as for the spinners, in a composition that ends at frame 70 instead of 60. A
  // country should name one drawing in both lists; the images test compares the two with a single
  // table.
  SplashIcon_Columbia: () => logoAnimation('Quelmar', 'splash'),
  SplashIcon_Brazil: () => logoAnimation('Ostravel', 'splash'),
  SplashIcon_Spain: () => logoAnimation('Brivanta', 'splash'),
  SplashIcon_Turkey: () => logoAnimation('Morvelik', 'splash'),
  SplashIcon_Russia: () => logoAnimation('Sentrova', 'splash'),
  SplashIcon_Portugal: () => logoAnimation('Calvioro', 'splash'),
  SplashIcon_NewZealand: () => logoAnimation('Trisnova', 'splash'),
  SplashIcon_Romania: () => logoAnimation('Halvestra', 'splash'),
  SplashIcon_DominicanRepublic: () => logoAnimation('Quelmar', 'splash'),
  SplashIcon_Mexico: () => logoAnimation('Ferolanta', 'splash'),
  SplashIcon_Chile: () => logoAnimation('Quelmar', 'splash'),
  SplashIcon_Thailand: () => logoAnimation('Pradelune', 'splash'),
  SplashIcon_Poland: () => logoAnimation('Tarnix', 'splash'),
  SplashIcon_Argentina: () => logoAnimation('Quelmar', 'splash'),

  // Slides exist for Mexico, Argentina and Chile, four each. They are no part of MarketImages, so
  // marketImage cannot fetch them and there is no fallback for another country.
  Onboarding_Mexico_Slide1: () => slide(require('./animations/onboarding/Mexico-Slide1.json')),
  Onboarding_Mexico_Slide2: () => slide(require('./animations/onboarding/Mexico-Slide2.json')),
  Onboarding_Mexico_Slide3: () => slide(require('./animations/onboarding/Mexico-Slide3.json')),
  Onboarding_Mexico_Slide4: () => slide(require('./animations/onboarding/Mexico-Slide4.json')),

  Onboarding_Argentina_Slide1: () => slide(require('./animations/onboarding/Argentina-Slide1.json')),
  Onboarding_Argentina_Slide2: () => slide(require('./animations/onboarding/Argentina-Slide2.json')),
  Onboarding_Argentina_Slide3: () => slide(require('./animations/onboarding/Argentina-Slide3.json')),
  Onboarding_Argentina_Slide4: () => slide(require('./animations/onboarding/Argentina-Slide4.json')),

  Onboarding_Chile_Slide1: () => slide(require('./animations/onboarding/Chile-Slide1.json')),
  Onboarding_Chile_Slide2: () => slide(require('./animations/onboarding/Chile-Slide2.json')),
  Onboarding_Chile_Slide3: () => slide(require('./animations/onboarding/Chile-Slide3.json')),
  Onboarding_Chile_Slide4: () => slide(require('./animations/onboarding/Chile-Slide4.json')),
});

/**
 * Turns each key into the part after AppIcon_, or into never, and then joins the results into one
 * union. AppIcon_Spain gives 'Spain', while AppIconGif_Spain gives never, because its AppIcon is
 * not followed by an underscore.
 */
type Country = { [Name in keyof typeof images]: Name extends `AppIcon_${infer Of}` ? Of : never }[keyof typeof images];

/**
 * The keys are the prefixes of the entry names, underscore included; the types say what a caller
 * of marketImage gets back for each.
 */
interface MarketImages {
  AppIcon_: ImageRequireSource;
  AppIconGif_: AnimationObject;
  SplashIcon_: AnimationObject;
}

/**
 * With a function for each family, the compiler can check every result against MarketImages. It
 * also means that no picture is read until one of them is called.
 */
const families: { [Family in keyof MarketImages]: (country: Country) => MarketImages[Family] } = {
  AppIcon_: country => images[`AppIcon_${country}`],
  AppIconGif_: country => images[`AppIconGif_${country}`],
  SplashIcon_: country => images[`SplashIcon_${country}`],
};

/**
 * Looks only for the key and does not ask for the picture. The prefix keeps inherited names out:
 * 'toString' becomes AppIcon_toString, which is no entry.
 */
const isCountry = (identifier: string): identifier is Country => `AppIcon_${identifier}` in images;

/** A market's logo, spinner or splash by its country identifier; Colombia's for an unknown one. */
export function marketImage<Family extends keyof MarketImages>(family: Family, identifier: string) {
  // The country is settled before the family's function runs, so a fallback stays within the
  // family: SplashIcon_ with 'Atlantis' reads SplashIcon_Columbia, and with 'Mexico'
  // SplashIcon_Mexico.
  return families[family](isCountry(identifier) ? identifier : 'Columbia');
}
