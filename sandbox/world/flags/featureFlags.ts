/*
 * Builds a market's remote configuration in two steps. `createFeatureFlags` lays the market's
 * entry in `ownFlags` over a set of defaults and returns plain text by remote key, with the
 * sandbox's own addresses still lacking their origin. `featureFlagList` then turns that map into
 * the entries the app reads, giving each a uid made from country and key and putting the origin
 * before the addresses. The map therefore does not depend on where the sandbox runs.
 */
import { type FeatureFlagEntry, type featureFlagViews, getUid } from '@/config/flags/remoteFlags';
import { CountrySiteId, getCountryIdentifier, type Market } from '@/config/markets';
import type { ValueOf } from '@/utils/values';

/** A market's remote configuration by remote key. A text that begins with "/" is an address of the sandbox itself. */
export type FeatureFlags = Record<ValueOf<typeof featureFlagViews>, string>;

/**
 * Flags are text, not booleans, and the text `false` would count as true in a plain condition;
 * code that reads the map has to compare it with `on` or `off`. `off` also stands in for some
 * addresses: `Config.LineAppLink` holds it unless a market, such as Thailand, gives a page.
 */
const on = 'true';
const off = 'false';

/** What each market has to say for itself. */
type OwnFlag =
  | 'Config.CurrencyType'
  | 'Config.CurrencyCode'
  | 'Config.CurrencyOnLeading'
  | 'Registration.RigistrationWithPhoneNumber';

/**
 * The picked keys are required and all others optional. `createFeatureFlags` has no default for
 * those four, so a market that left out its currency or its registration start would not compile,
 * instead of going without a value.
 */
type OwnFlags = Pick<FeatureFlags, OwnFlag> & Partial<FeatureFlags>;

/**
 * Gives three of the four required flags at once. `leading` takes `on` or `off`, as the values are
 * text: `money('pl-PL', 'PLN', off)` sets the type to `pl-PL`, the code to `PLN` and the leading
 * flag to `false`.
 */
const money = (locale: string, currency: string, leading: string) => ({
  'Config.CurrencyType': locale,
  'Config.CurrencyCode': currency,
  'Config.CurrencyOnLeading': leading,
});

/** What the registration starts with. */
const phoneFirst = { 'Registration.RigistrationWithPhoneNumber': on };
/**
 * Sets the same key as `phoneFirst`, so a market spreads one of the two. With both, the later
 * spread would win without any error.
 */
const shopNumbersFirst = { 'Registration.RigistrationWithPhoneNumber': off };

/**
 * Both Mexican markets use this one object, so an edit changes the two together. Their
 * configurations still differ, since the defaults put the market's name into addresses such as
 * `Config.KVD_URL`. To set one market apart, spread this into a new object and add the key there.
 */
const mexico: OwnFlags = {
  ...money('es-MX', 'MXN', on),
  ...phoneFirst,
  'Checkout.DigitalPaymentEnableForCreditCustomer': on,
  'ClubLoyalty.Program': on,
  'OrderHistory.FilterReturnOrders': on,
  'ProductCatalog.UseCategoriesAPI': on,
  'Registration.UserDetail.PrivacyPolicyAndPrivacyNotice': on,
};

/**
 * The `Record` asks for an entry per market, so a market added to the type must be added here
 * before the code compiles. A key given here replaces the default: Colombia's
 * `Order.TotalPriceDecimalPlaces` is `0` where the default is `2`. Addresses have to spell out
 * their market, as in `/Turkey/pages/reward-payment`, because `page` exists only inside
 * `createFeatureFlags`.
 */
const ownFlags: Record<Market, OwnFlags> = {
  Colombia: {
    ...money('es-CO', 'COP', on),
    ...shopNumbersFirst,
    'YourRewards.AddNewBeneficiary': on,
    'Order.TotalPriceDecimalPlaces': '0',
  },
  Brazil: {
    ...money('pt-BR', 'BRL', on),
    ...shopNumbersFirst,
    'Config.NewCustomerWelcomeSegmentEnabled': on,
    'Order.EasyOrders': off,
  },
  Spain: {
    ...money('es-ES', 'EUR', off),
    ...phoneFirst,
    'Profile.PhoneNumberUpdateOffline': on,
    'Basket.Deposits': on,
    'Basket.ExcludeVAT': on,
    'Registration.UserDetail.GDPRAdditional': on,
  },
  Turkey: {
    ...money('tr-TR', 'TRY', on),
    ...phoneFirst,
    'OrderHistory.YourOrders_Tabs': on,
    'Basket.Deposits': on,
    'Basket.ExcludeVAT': on,
    'Order.EasyOrders': off,
    'EasyOrder.OrderModeAll': on,
    'Targets.Vistrel': on,
    'Activities.StoreExecutionEnabled': on,
    'YourRewards.TopUpPaymentWebviewURL': '/Turkey/pages/reward-payment',
  },
  Russia: { ...money('ru-RU', 'RUB', off), ...phoneFirst, 'Registration.SurveyPrompt': on },
  Portugal: {
    ...money('pt-PT', 'EUR', off),
    ...phoneFirst,
    'YourRewards.EnableOTP': off,
    'OrderHistory.YourOrders_Tabs': on,
    'Profile.PhoneNumberUpdateOffline': on,
    'Basket.ExcludeVAT': on,
    'Basket.RemoveMOVInSecondAndSubsequentOrders': on,
    'OrderHistory.EnableNetPrice': on,
    'Config.ProductApiVersion': 'v2',
    'EasyOrder.UseAcceptedQuantity': on,
  },
  NewZealand: {
    ...money('en-NZ', 'NZD', on),
    ...phoneFirst,
    'YourRewards.EnableVisaCardDigitalFlow': on,
    'OrderHistory.FilterReturnOrders': on,
    'Registration.UserDetail.GDPRWithoutCheckbox': on,
    'LegalPolicy.ShowCookiePreference': on,
  },
  DominicanRepublic: {
    ...money('es-DO', 'DOP', on),
    ...shopNumbersFirst,
    'OrderHistory.EnableOutOfStockAndRejectedOrder': off,
    'YourRewards.AddNewBeneficiary': on,
  },
  Romania: {
    ...money('ro-RO', 'RON', off),
    ...phoneFirst,
    'Target.ShowTargetOrderTypeTag': off,
    'Registration.EmailVerificationStep': off,
    'Registration.UserDetail.TnCheckbox': off,
    'Config.EnableTrustArc': on,
    'LegalPolicy.ShowCookiePreference': on,
    'Order.TotalPriceDecimalPlaces': '0',
  },
  Mexico: mexico,
  MexicoWholesaler: mexico,
  Thailand: {
    ...money('th-TH', 'THB', on),
    ...shopNumbersFirst,
    'YourRewards.EnableVisaCardDigitalFlow': on,
    'YourRewards.TermsConditionEnable': off,
    'OrderHistory.FilterReturnOrders': on,
    'Config.LineAppLink': '/Thailand/pages/line',
    'Activities.StoreExecutionEnabled': on,
  },
  Poland: {
    ...money('pl-PL', 'PLN', off),
    ...shopNumbersFirst,
    'Registration.UserDetail.GDPRWithoutCheckbox': on,
    'Activities.StoreExecutionEnabled': on,
    'Basket.ExcludeVAT': on,
    'Config.HasSOFromCDN': on,
    'Product.IncludeSugarTax': on,
  },
  Chile: {
    ...money('es-CL', 'CLP', on),
    ...shopNumbersFirst,
    'ProductCatalog.UseCategoriesAPI': on,
    'Rewards.Offers': on,
  },
  Argentina: {
    ...money('es-AR', 'ARS', on),
    ...shopNumbersFirst,
    'OrderHistory.YourOrders_Tabs': on,
    'Registration.RequirePasswordSpecialCharacter': on,
  },
};

export function createFeatureFlags(market: Market): FeatureFlags {
  // For Chile, `page('whatsapp')` gives `/Chile/pages/whatsapp`. The slash in front matters:
  // `featureFlagList` knows an address by it.
  const page = (name: string) => `/${market}/pages/${name}`;
  // The market's own flags are spread last, since later keys win; placed first, they would be
  // overwritten by the defaults. Brazil shows it: `Order.EasyOrders` is `on` in the list and `off`
  // in the result. The return type makes the compiler ask for each remote key, so a new one needs
  // a default here or a place among the required keys of `OwnFlags`.
  return {
    'Config.NumMinutesToStale': '1',
    'Config.NumMinutesToStale.ProductCategories': '1',
    'YourRewards.AlternativeNumber': on,
    'YourRewards.EnableOTP': on,
    'Config.ForceAppUpdate': off,
    'Config.VersionNumber': '1.0.0',
    'Config.OktaUserPrefix': 'sandbox_',
    'Config.OktaClientId': 'sandbox-app',
    'Config.OktaRedirectUri': 'dalveroconsumer',
    'Config.OktaDiscoveryUri': `/${market}/identity`,
    'Config.OktaGoogleIdpForRegistration': 'google-registration',
    'Config.OktaGoogleIdpForLogin': 'google-login',
    'Config.MobileSuffix': '@phone.test',
    'Config.PlayStoreLink': page('play-store'),
    'Config.AppStoreLink': page('app-store'),
    'Config.WhatsAppLink': page('whatsapp'),
    'Config.WhatsAppContactEnabled': off,
    'Config.LineAppLink': off,
    'Config.NewCustomerWelcomeSegmentEnabled': off,
    'Config.PriceWithConversionMultiplier': off,
    'Config.ProductApiVersion': 'v1',
    'Registration.EmailVerificationStep': on,
    'Activities.EnableGames': on,
    'Activities.EnableVideos': on,
    'Activities.EnableSurveys': on,
    'Activities.EnableSellMore': on,
    'Authentication.ResendCodeTimeInSec': '30',
    'Authentication.OTPLockedTimeOut': '900',
    'Registration.EnableGoogleSignInForAndroid': on,
    'Registration.EnableGoogleSignInForIOS': on,
    'Registration.RequirePasswordSpecialCharacter': off,
    'Order.ShowEstimateDeliveryDate': on,
    'Registration.UserDetail.TnCheckbox': on,
    'Registration.UserDetail.GDPRWithoutCheckbox': off,
    'Registration.UserDetail.PrivacyPolicyAndPrivacyNotice': off,
    'Registration.UserDetail.GDPRAdditional': off,
    'YourRewards.TermsConditionEnable': on,
    'YourRewards.TopUpPaymentWebviewURL': off,
    'YourRewards.AddANewAddress': on,
    'Order.EasyOrders': on,
    'OrderHistory.YourOrders_Tabs': off,
    'Activities.Games.WOF.EnableQuiz': on,
    'YourRewards.EnableVisaCardDigitalFlow': off,
    'Order.TotalPriceDecimalPlaces': '2',
    'Profile.PhoneNumberUpdateOffline': off,
    'Profile.NeedHelpRequired': on,
    'Profile.isEmailHelpRequired': on,
    'Login.defaultRememberMe': off,
    'Login.PilotMigration': off,
    'LegalPolicy.ShowCookiePreference': off,
    'LegalPolicy.SalesAgreementLink': page('sales-agreement'),
    'Basket.ExcludeVAT': off,
    'Product.IncludeSugarTax': off,
    'EasyOrder.OrderModeAll': off,
    'Basket.Deposits': off,
    'Basket.RemoveMOVInSecondAndSubsequentOrders': off,
    'Basket.ShowPromoBannerBasketBtn': on,
    'Registration.JiraValidation': page('store-validation'),
    'OrderHistory.EnableNetPrice': off,
    'OrderHistory.EnableOutOfStockAndRejectedOrder': on,
    'Config.CharactersNotAllowed': '<>{}',
    'LegalPolicy.ShowSalesAgreement': on,
    'Config.EnableTrustArc': off,
    'Registration.SurveyPrompt': off,
    'Account.PrivacyPolicyUri': page('privacy-policy'),
    'Target.ShowTargetOrderTypeTag': on,
    'OrderHistory.FilterReturnOrders': off,
    'Config.HasSOFromCDN': off,
    'Rewards.Offers': off,
    'YourRewards.AddNewBeneficiary': off,
    'Config.TessavalPlayStoreLink': page('league-play-store'),
    'Config.TessavalAppStoreLink': page('league-app-store'),
    'Config.TessavalDeeplink': page('league'),
    'LegalPolicy.PrivacyPolicy_PrivacyNotes_Link': page('privacy-notes'),
    'OrderHistory.CancelCalloutBanner': on,
    'ClubLoyalty.Program': off,
    'Activities.StoreExecutionEnabled': off,
    'Basket.ShowFrequentlyBoughtSuggestedSKUCSection': on,
    'Basket.SuggestedSKUTryThisCarrouselProductsLimit': '10',
    'EasyOrder.OrderRequestStatus': 'delivered',
    'EasyOrder.UseAcceptedQuantity': off,
    'Config.Stripe.MaxVisiblePaymentMethods': '4',
    'Config.StripePaymentGatewayUri': page('card-form'),
    'Config.CartTotalByDerivedNetPrice': off,
    'Checkout.DigitalPaymentEnableForCreditCustomer': off,
    'ProductCatalog.UseCategoriesAPI': off,
    'Config.KVD_URL': `/${market}/suggested-orders/`,
    'Config.ContentApiVersion': 'v1',
    'Targets.Vistrel': off,
    ...ownFlags[market],
  };
}

/** The flags as the app gets them from the sandbox at this address. */
export function featureFlagList(market: Market, flags: FeatureFlags, origin: string): FeatureFlagEntry[] {
  // The same for all flags of the market, so it is worked out once. The reader needs the same
  // identifier to find the entries again by their uid.
  const country = getCountryIdentifier(CountrySiteId[market]);
  // Despite its name, `enable` carries any text, such as `true`, `30` or `v1`. Only a leading
  // slash changes it: `/Poland/identity` becomes the origin followed by that path. The origin must
  // not end with a slash, or the address would have two, and a text that is no address must not
  // begin with one.
  return Object.entries(flags).map(([key, text]) => ({
    uid: getUid(country, key),
    enable: text.startsWith('/') ? origin + text : text,
  }));
}
