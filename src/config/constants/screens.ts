/** The URL scheme of the app's deep links. */
export const DeepLinkScheme = {
  Consumer: 'dalveroconsumer',
} as const;

/** Path segments by which FAQ and deep links name their target. */
export const RedirectionFAQLinks = {
  PointsBreakdown: 'PointsBreakdown',
  RewardsCatalogue: 'RewardsCatalogue',
  Target: 'Target',
  CallCenter: 'Number',
  HtmlContent: 'HtmlContent',
} as const;

/** Routes on which the no-internet dialog is not raised. */
export const RestrictInternetModalForScreens: readonly string[] = ['Checkout'];

/** App-wide marks that tell which popup is showing. */
export const GlobalKeys = {
  ShowingUpdateModalPopup: 'ShowingUpdateModalPopup',
  ShowingWelcomeDiscountPopup: 'ShowingWelcomeDiscountPopup',
} as const;

export const DeviceOrientation = {
  Landscape: 'LANDSCAPE',
  Portrait: 'PORTRAIT',
} as const;

/** Whether the calendar picks a date or a range. */
export const CalendarSelectionType = {
  SINGLE: 0,
  MULTIPLE: 1,
} as const;

/** Runs in a web page and posts the page's height to the app, which sizes the web view to it. */
export const WebViewHeightScript =
  'window.ReactNativeWebView.postMessage(String(document.documentElement.clientHeight));';
export const WebViewInjectedJS = WebViewHeightScript;

export const LanguageCodes = {
  pl_PL: 'pl_PL',
} as const;

export const NUMBER = {
  ZERO: 0,
  ONE: 1,
  TWO: 2,
  THREE: 3,
  FOUR: 4,
  FIVE: 5,
  SIX: 6,
  SEVEN: 7,
  EIGHT: 8,
  NINE: 9,
  THIRTEEN: 13,
  SIXTEEN: 16,
  NINETYNINE: 99,
  HUNDRED: 100,
  FIVEHUNDRED: 500,
  TWENTY_NINE_POINT_SIX: 29.6,
  THIRTY: 30,
  ZERO_POINT_ZERO_ONE: 0.01,
  EIGHTEEN: 18,
  NINGHTY: 90,
  NINTYFIVE: 95,
  EIGHTYTHREE: 83,
  EIGHTYTWO: 82,
} as const;
