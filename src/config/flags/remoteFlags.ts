/** One setting of a market in the remote configuration. */
export interface FeatureFlagEntry {
  /**
   * Has the form that `getUid` builds, such as "FF.Spain.Config.ForceAppUpdate". Blanks around it
   * do not matter, but case does. An entry without one can never be found and is passed over.
   */
  uid?: string;
  /** "true" or "false" for a switch, otherwise an address, a number, a version. */
  enable?: string | null;
}

/**
 * A list is recognised by identity once it has been read, so an entry changed in place afterwards
 * goes unnoticed. Pass a new array when the settings change.
 */
export type FeatureFlagList = readonly FeatureFlagEntry[];

/** The settings by the names that the app has for them, with the keys that the remote configuration has. */
export const featureFlagViews = {
  Config_NumMinutesToStale: 'Config.NumMinutesToStale',
  Config_NumMinutesToStale_ProductCategories: 'Config.NumMinutesToStale.ProductCategories',
  RewardOrderSummaryView_AlternateNumber: 'YourRewards.AlternativeNumber',
  YourProductRewards_EnableOTP: 'YourRewards.EnableOTP',
  Config_ForceAppUpdate: 'Config.ForceAppUpdate',
  Config_VersionNumber: 'Config.VersionNumber',
  Config_OktaUserPrefix: 'Config.OktaUserPrefix',
  Config_OktaClientId: 'Config.OktaClientId',
  Config_OktaRedirectUri: 'Config.OktaRedirectUri',
  Config_OktaDiscoveryUri: 'Config.OktaDiscoveryUri',
  Config_OktaGoogleIdpForRegistration: 'Config.OktaGoogleIdpForRegistration',
  Config_OktaGoogleIdpForLogin: 'Config.OktaGoogleIdpForLogin',
  Config_MobileSuffix: 'Config.MobileSuffix',
  Config_PlayStoreLink: 'Config.PlayStoreLink',
  Config_AppStoreLink: 'Config.AppStoreLink',
  Config_WhatsAppLink: 'Config.WhatsAppLink',
  Config_WhatsAppContactEnabled: 'Config.WhatsAppContactEnabled',
  Config_LineAppLink: 'Config.LineAppLink',
  Config_NewCustomerWelcomeSegmentEnabled: 'Config.NewCustomerWelcomeSegmentEnabled',
  Config_CurrencyCode: 'Config.CurrencyCode',
  Config_CurrencyType: 'Config.CurrencyType',
  Config_CurrencyOnLeading: 'Config.CurrencyOnLeading',
  Config_PriceWithConversionMultiplier: 'Config.PriceWithConversionMultiplier',
  Config_ProductApiVersion: 'Config.ProductApiVersion',
  Registration_EmailVerificationStep: 'Registration.EmailVerificationStep',
  Activities_EnableGame: 'Activities.EnableGames',
  Activities_EnableVideo: 'Activities.EnableVideos',
  Activities_EnableSurvey: 'Activities.EnableSurveys',
  Activities_EnableSellMore: 'Activities.EnableSellMore',
  Authentication_ResendCodeTimeInSec: 'Authentication.ResendCodeTimeInSec',
  Authentication_OTPLockedTimeOut: 'Authentication.OTPLockedTimeOut',
  Registration_EnableGoogleSignInForAndroid: 'Registration.EnableGoogleSignInForAndroid',
  Registration_EnableGoogleSignInForIOS: 'Registration.EnableGoogleSignInForIOS',
  Registration_RequirePasswordSpecialCharacter: 'Registration.RequirePasswordSpecialCharacter',
  Order_ShowEstimateDeliveryDate: 'Order.ShowEstimateDeliveryDate',
  Registration_RegistrationWithPhoneNumber: 'Registration.RigistrationWithPhoneNumber',
  Registration_UserDetail_TnCheckbox: 'Registration.UserDetail.TnCheckbox',
  Registration_UserDetail_GDPRWithoutCheckbox: 'Registration.UserDetail.GDPRWithoutCheckbox',
  Registration_UserDetail_PrivacyPolicyAndPrivacyNotice: 'Registration.UserDetail.PrivacyPolicyAndPrivacyNotice',
  Registration_UserDetail_GDPRAdditional: 'Registration.UserDetail.GDPRAdditional',
  YourRewards_TermsConditionEnable: 'YourRewards.TermsConditionEnable',
  YourRewards_TopUpPaymentURL: 'YourRewards.TopUpPaymentWebviewURL',
  YourRewards_AddANewAddress: 'YourRewards.AddANewAddress',
  Order_EasyOrders: 'Order.EasyOrders',
  OrderHistory_YourOrders_Tabs: 'OrderHistory.YourOrders_Tabs',
  Activities_EnableQuiz: 'Activities.Games.WOF.EnableQuiz',
  YourRewards_EnableVisaCardDigitalFlow: 'YourRewards.EnableVisaCardDigitalFlow',
  Order_TotalPriceDecimalPlaces: 'Order.TotalPriceDecimalPlaces',
  Profile_PhoneNumberUpdateOffline: 'Profile.PhoneNumberUpdateOffline',
  Profile_NeedHelpRequired: 'Profile.NeedHelpRequired',
  Profile_isEmailHelpRequired: 'Profile.isEmailHelpRequired',
  Login_DefaultRememberMe: 'Login.defaultRememberMe',
  Login_PilotMigration: 'Login.PilotMigration',
  LegalPolicy_ShowCookiePreference: 'LegalPolicy.ShowCookiePreference',
  LegalPolicy_SalesAgreementLink: 'LegalPolicy.SalesAgreementLink',
  Basket_ExcludeVAT: 'Basket.ExcludeVAT',
  Product_IncludeSugarTax: 'Product.IncludeSugarTax',
  EasyOrder_OrderModeAll: 'EasyOrder.OrderModeAll',
  Basket_Deposits: 'Basket.Deposits',
  Basket_RemoveMOVInSecondAndSubsequentOrders: 'Basket.RemoveMOVInSecondAndSubsequentOrders',
  Basket_ShowPromoBannerBasketBtn: 'Basket.ShowPromoBannerBasketBtn',
  Registration_JiraValidation: 'Registration.JiraValidation',
  OrderHistory_EnableNetPrice: 'OrderHistory.EnableNetPrice',
  OrderHistory_EnableOutOfStockAndRejectedOrder: 'OrderHistory.EnableOutOfStockAndRejectedOrder',
  Config_CharactersNotAllowed: 'Config.CharactersNotAllowed',
  LegalPolicy_ShowSalesAgreement: 'LegalPolicy.ShowSalesAgreement',
  Config_EnableTrustArc: 'Config.EnableTrustArc',
  Registration_SurveyPrompt: 'Registration.SurveyPrompt',
  Registration_Privacy_Policy: 'Account.PrivacyPolicyUri',
  Target_ShowTargetOrderTypeTag: 'Target.ShowTargetOrderTypeTag',
  OrderHistory_Filter_ReturnOrders: 'OrderHistory.FilterReturnOrders',
  Config_HasSOFromCDN: 'Config.HasSOFromCDN',
  Rewards_Offers: 'Rewards.Offers',
  RewardOrderSummaryView_AddNewBeneficiary: 'YourRewards.AddNewBeneficiary',
  Config_TessavalPlayStoreLink: 'Config.TessavalPlayStoreLink',
  Config_TessavalAppStoreLink: 'Config.TessavalAppStoreLink',
  Config_TessavalDeeplink: 'Config.TessavalDeeplink',
  LegalPolicy_PrivacyPolicy_PrivacyNotes_Link: 'LegalPolicy.PrivacyPolicy_PrivacyNotes_Link',
  OrderHistory_CancelCalloutBanner: 'OrderHistory.CancelCalloutBanner',
  ClubLoyalty_Program: 'ClubLoyalty.Program',
  Activities_StoreExecutionEnabled: 'Activities.StoreExecutionEnabled',
  Show_Frequently_Bought_Section: 'Basket.ShowFrequentlyBoughtSuggestedSKUCSection',
  Suggested_SKU_Try_This_Carrousel_Products_Limit: 'Basket.SuggestedSKUTryThisCarrouselProductsLimit',
  EasyOrder_OrderRequestStatus: 'EasyOrder.OrderRequestStatus',
  EasyOrder_UseAcceptedQuantity: 'EasyOrder.UseAcceptedQuantity',
  Config_Stripe_MaxVisiblePaymentMethods: 'Config.Stripe.MaxVisiblePaymentMethods',
  Config_StripePaymentGatewayUri: 'Config.StripePaymentGatewayUri',
  Config_CartTotalByDerivedNetPrice: 'Config.CartTotalByDerivedNetPrice',
  Checkout_DigitalPaymentEnableForCreditCustomer: 'Checkout.DigitalPaymentEnableForCreditCustomer',
  ProductCatalog_UseCategoriesAPI: 'ProductCatalog.UseCategoriesAPI',
  Config_KVD_URL: 'Config.KVD_URL',
  Config_ContentApiVersion: 'Config.ContentApiVersion',
  Targets_Vistrel: 'Targets.Vistrel',
} as const;

/** The uid under which a market's setting stands in the list. */
export const getUid = (countryIdentifier: string, remoteKey: string) => `FF.${countryIdentifier.trim()}.${remoteKey}`;

/**
 * Trimmed uid to text. A uid may be present with `undefined` as its value, which means that the
 * entry was sent without a setting; `get` answers the same for that as for a missing uid, and only
 * `has` tells them apart.
 */
type Settings = ReadonlyMap<string, string | undefined>;

// Every list is searched for about a hundred settings, so its entries are sorted into a map once.
const settingsByList = new WeakMap<FeatureFlagList, Settings>();

/**
 * Goes through a list on its first reading and answers later readings from the map made then. Both
 * `readSetting` and, through it, `readFlag` depend on this, so the rules for blanks, duplicates
 * and odd types are settled here for the two of them.
 */
function settingsOf(list: FeatureFlagList): Settings {
  // The keys are held weakly, so the map of a list that has been replaced can be collected
  // together with that list.
  const known = settingsByList.get(list);
  // An empty map is still truthy, so a list without usable entries is not gone through again
  // either.
  if (known) return known;

  const settings = new Map<string, string | undefined>();
  // The order of the list matters: of two entries with the same uid, the earlier one counts.
  for (const { uid, enable } of list) {
    // The list is kept on the device: an entry of another type must not stop every later start.
    const name = String(uid ?? '').trim();
    // `has` rather than `get` keeps the first entry in force even when its value is `undefined`: a
    // null followed by "true" under the same uid stays unset. Null must not go through `String`,
    // which would make it the text "null" and hide the default. Other types become text, so a
    // boolean false is stored as "false" and is still read as a switch.
    if (name && !settings.has(name)) settings.set(name, enable == null ? undefined : String(enable));
  }
  // Stored only after the whole pass, so an error on the way leaves no half-filled map for the
  // next reading.
  settingsByList.set(list, settings);
  return settings;
}

/** A market's setting as it was sent; nothing when the list lacks it. */
export const readSetting = (list: FeatureFlagList, countryIdentifier: string, remoteKey: string) =>
  settingsOf(list).get(getUid(countryIdentifier, remoteKey));

/**
 * A market's setting, or the default where it is not set. A text that holds "true" or "false" is read as a switch,
 * whatever the setting is for.
 */
export function readFlag<Default>(
  list: FeatureFlagList | null | undefined,
  countryIdentifier: string,
  remoteKey: string,
  defaultValue: Default,
): string | boolean | Default {
  // Without a list this is null or undefined and takes the same way to the default as a missing
  // setting. The market must be named as the remote configuration spells it: "Columbia" finds
  // entries that "Colombia" does not.
  const setting = list && readSetting(list, countryIdentifier, remoteKey);
  // Empty text counts as not set, but "0" and "false" are texts with content and go on to the next
  // line. The default is handed back untouched, so its type can differ from that of a setting: a
  // default of 4 stays a number, while a sent "3" arrives as text.
  if (!setting) return defaultValue;
  // The pattern looks anywhere in the text, but only the whole word "true", in any case, switches
  // on. So "TRUE" gives true, while " true", "untrue" and "a.eu/false/" all give false. A text
  // with neither word keeps its blanks and case, as " V2 " does.
  return /true|false/i.test(setting) ? setting.toLowerCase() === 'true' : setting;
}
