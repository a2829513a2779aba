import type { ComponentType } from 'react';

import type { RouteName } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { AccountView } from '@/features/account/views/AccountView';
import { ChangeEmailView } from '@/features/account/views/ChangeEmailView';
import { ChangePasswordView } from '@/features/account/views/ChangePasswordView';
import { EditProfileView } from '@/features/account/views/EditProfileView';
import { PhoneNumberUpdateView } from '@/features/account/views/PhoneNumberUpdateView';
import { ActivityGameLaunchView } from '@/features/activities/views/ActivityGameLaunchView';
import { ActivityGamesLeaderBoard } from '@/features/activities/views/ActivityGamesLeaderBoard';
import { ActivityGamesLeaderBoardDetail } from '@/features/activities/views/ActivityGamesLeaderBoardDetail';
import { ActivityGamesQuizPointRedemption } from '@/features/activities/views/ActivityGamesQuizPointRedemption';
import { ActivityGamesWheelOfFortune } from '@/features/activities/views/ActivityGamesWheelOfFortune';
import { SurveyWebView } from '@/features/activities/views/SurveyWebView';
import { VideoInfoView } from '@/features/activities/views/VideoInfoView';
import { VideoWebView } from '@/features/activities/views/VideoWebView';
import { DepositsCatalogueView } from '@/features/basket/views/DepositsCatalogueView';
import { ProductProofView } from '@/features/catalogue/views/ProductProofView';
import { CheckoutConditionHtmlContent } from '@/features/legal/views/CheckoutConditionHtmlContent';
import { HtmlContentView } from '@/features/legal/views/HtmlContentView';
import { LegalPolicyView } from '@/features/legal/views/LegalPolicyView';
import { LoginTermsAndConditionView } from '@/features/legal/views/LoginTermsAndConditionView';
import { TermConditionHtmlContent } from '@/features/legal/views/TermConditionHtmlContent';
import { LoginView } from '@/features/login/views/LoginView';
import { NotificationListView } from '@/features/notifications/views/NotificationListView';
import { SearchNotificationView } from '@/features/notifications/views/SearchNotificationView';
import { SettingNotificationView } from '@/features/notifications/views/SettingNotificationView';
import { OnBoardingView } from '@/features/onboarding/views/OnBoardingView';
import { OrderContentView } from '@/features/orders/views/OrderContentView';
import { OrderHistoryView } from '@/features/orders/views/OrderHistoryView';
import { ForgotPasswordView } from '@/features/passwords/views/ForgotPasswordView';
import { ResetPasswordView } from '@/features/passwords/views/ResetPasswordView';
import { VerifyCodeView } from '@/features/passwords/views/VerifyCodeView';
import { ExecutionVisualDetailView } from '@/features/photoTasks/views/ExecutionVisualDetailView';
import { OnboardingTaskView } from '@/features/photoTasks/views/OnboardingTaskView';
import { PhotoGuidelinesView } from '@/features/photoTasks/views/PhotoGuidelinesView';
import { AboutLumoraView } from '@/features/points/views/AboutLumoraView';
import { PointsBreakdownView } from '@/features/points/views/PointsBreakdownView';
import { TransferPointsView } from '@/features/points/views/TransferPointsView';
import { WelcomePoints } from '@/features/points/views/WelcomePoints';
import { RewardProductsCatalogueView } from '@/features/redeemedRewards/views/RewardProductsCatalogueView';
import { YourRewardsView } from '@/features/redeemedRewards/views/YourRewardsView';
import { RegistrationView } from '@/features/registration/views/RegistrationView';
import { AddressView } from '@/features/rewardOrders/views/AddressView';
import { AlternatePhoneNumberView } from '@/features/rewardOrders/views/AlternatePhoneNumberView';
import { PlaceRewardOrderView } from '@/features/rewardOrders/views/PlaceRewardOrderView';
import { RewardBeneficiaryView } from '@/features/rewardOrders/views/RewardBeneficiaryView';
import { RewardOrderSummaryView } from '@/features/rewardOrders/views/RewardOrderSummaryView';
import { RewardsCataloguePage } from '@/features/rewards/views/RewardsCatalogue';
import { ActivitySellMoreRacksCooler } from '@/features/sellMore/views/ActivitySellMoreRacksCooler';
import { CoolerShelfDetailView } from '@/features/sellMore/views/CoolerShelfDetailView';
import { FirstPositionChallengeView } from '@/features/sellMore/views/FirstPositionChallengeView';
import { HeroSkuDetailView } from '@/features/sellMore/views/HeroSkuDetailView';
import { RacksAndCoolerCategoryView } from '@/features/sellMore/views/RacksAndCoolerCategoryView';
import { RacksAndCoolerDetailView } from '@/features/sellMore/views/RacksAndCoolerDetailView';
import { SellMoreAvailabilityDisplay } from '@/features/sellMore/views/SellMoreAvailabilityDisplay';
import { SplashView } from '@/features/start/views/SplashView';
import { StoreExecutionDetailView } from '@/features/storeExecution/views/StoreExecutionDetailView';
import { StoreExecutionGuideDetailsView } from '@/features/storeExecution/views/StoreExecutionGuideDetailsView';
import { StoreExecutionGuideView } from '@/features/storeExecution/views/StoreExecutionGuideView';
import { AddStoreView } from '@/features/stores/views/AddStoreView';
import { AllStoresView } from '@/features/stores/views/AllStoresView';
import { MyStoresView } from '@/features/stores/views/MyStoresView';
import { SearchStoreView } from '@/features/stores/views/SearchStoreView';
import { StoreSelection } from '@/features/stores/views/StoreSelection';
import { WelcomeVideoPlayer } from '@/features/welcome/views/WelcomeVideoPlayer';
import { WelcomeView } from '@/features/welcome/views/WelcomeView';

import { AnimatedBottomTabNavigator } from './mainTabs/AnimatedBottomTabNavigator';
import { NotBuiltView } from './NotBuiltView';
import { CustomerSupportStackNavigator } from './tabStacks/CustomerSupportStackNavigator';

/** The full-page screens outside the tabs, in the order of the design; the first one starts the app. */
const names = [
  views.splash,
  views.welcome,
  views.welcomeVideoPlayer,
  views.account,
  views.login,
  views.forgotPassword,
  views.verification,
  views.resetPassword,
  views.MainTab,
  views.orderHistory,
  views.registration,
  views.orderDetail,
  views.editProfile,
  views.faq,
  views.OnBoarding,
  views.rewardOrderSummary,
  views.TransferPointsView,
  views.alternateNumber,
  views.myStores,
  views.placeRewardOrder,
  views.changePassword,
  views.pointsBreakdown,
  views.rewardsCatalogue,
  views.htmlContent,
  views.yourRewardsView,
  views.settingNotification,
  views.storeSelection,
  views.loginTermsAndCondition,
  views.videoInfo,
  views.addEditCustomAddress,
  views.notificationList,
  views.surveyWebView,
  views.phoneNumberUpdateView,
  views.racksAndCooler,
  views.racksAndCoolerDetail,
  views.activitySellMoreRacksCooler,
  views.heroSkuDetail,
  views.productProofParent,
  views.sellMoreAvailabilityDisplay,
  views.welcomePoints,
  views.activityGamesLeaderBoard,
  views.activityGamesLeaderBoardDetail,
  views.activityGameLaunch,
  views.activitySellMoreFPChallenge,
  views.termsConditionHtmlContent,
  views.activityGamesQuizPointRedemption,
  views.activityGamesWheelOfFortune,
  views.searchNotification,
  views.checkoutTermsConditionHtmlContent,
  views.userFeedback,
  views.videoWebView,
  views.legalPolicy,
  views.depositsCatalogueView,
  views.coolerShelfDetailView,
  views.allStores,
  views.searchStore,
  views.customerSupport,
  views.customerService,
  views.rewardBeneficiaryView,
  views.storeExecutionDetail,
  views.storeExecutionGuide,
  views.storeExecutionGuideDetails,
  views.changeEmail,
  views.aboutLumora,
  views.addStoreView,
  views.rewardProductsCatalogueView,
  views.photoGuidelinesView,
  views.onboardingTaskView,
  views.executionVisualDetailView,
] as const satisfies RouteName[];

type RootScreen = (typeof names)[number];

/** Each screen is loaded when it is first opened. */
const screens: { [Name in RootScreen]?: () => ComponentType } = {
  [views.splash]: () => SplashView,
  [views.MainTab]: () => AnimatedBottomTabNavigator,
  [views.customerSupport]: () => CustomerSupportStackNavigator,
  [views.welcome]: () => WelcomeView,
  [views.login]: () => LoginView,
  [views.registration]: () => RegistrationView,
  [views.forgotPassword]: () => ForgotPasswordView,
  [views.verification]: () => VerifyCodeView,
  [views.resetPassword]: () => ResetPasswordView,
  [views.racksAndCooler]: () => RacksAndCoolerCategoryView,
  [views.racksAndCoolerDetail]: () => RacksAndCoolerDetailView,
  [views.activitySellMoreRacksCooler]: () => ActivitySellMoreRacksCooler,
  [views.heroSkuDetail]: () => HeroSkuDetailView,
  [views.sellMoreAvailabilityDisplay]: () => SellMoreAvailabilityDisplay,
  [views.activitySellMoreFPChallenge]: () => FirstPositionChallengeView,
  [views.onboardingTaskView]: () => OnboardingTaskView,
  [views.photoGuidelinesView]: () => PhotoGuidelinesView,
  [views.executionVisualDetailView]: () => ExecutionVisualDetailView,
  [views.storeExecutionDetail]: () => StoreExecutionDetailView,
  [views.storeExecutionGuide]: () => StoreExecutionGuideView,
  [views.storeExecutionGuideDetails]: () => StoreExecutionGuideDetailsView,
  [views.coolerShelfDetailView]: () => CoolerShelfDetailView,
  [views.depositsCatalogueView]: () => DepositsCatalogueView,
  [views.rewardsCatalogue]: () => RewardsCataloguePage,
  [views.placeRewardOrder]: () => PlaceRewardOrderView,
  [views.addEditCustomAddress]: () => AddressView,
  [views.rewardOrderSummary]: () => RewardOrderSummaryView,
  [views.alternateNumber]: () => AlternatePhoneNumberView,
  [views.rewardBeneficiaryView]: () => RewardBeneficiaryView,
  [views.yourRewardsView]: () => YourRewardsView,
  [views.rewardProductsCatalogueView]: () => RewardProductsCatalogueView,
  [views.orderHistory]: () => OrderHistoryView,
  [views.orderDetail]: () => OrderContentView,
  [views.account]: () => AccountView,
  [views.productProofParent]: () => ProductProofView,
  [views.editProfile]: () => EditProfileView,
  [views.changePassword]: () => ChangePasswordView,
  [views.phoneNumberUpdateView]: () => PhoneNumberUpdateView,
  [views.changeEmail]: () => ChangeEmailView,
  [views.OnBoarding]: () => OnBoardingView,
  [views.notificationList]: () => NotificationListView,
  [views.searchNotification]: () => SearchNotificationView,
  [views.settingNotification]: () => SettingNotificationView,
  [views.htmlContent]: () => HtmlContentView,
  [views.welcomeVideoPlayer]: () => WelcomeVideoPlayer,
  [views.surveyWebView]: () => SurveyWebView,
  [views.videoWebView]: () => VideoWebView,
  [views.activityGamesQuizPointRedemption]: () => ActivityGamesQuizPointRedemption,
  [views.activityGamesWheelOfFortune]: () => ActivityGamesWheelOfFortune,
  [views.activityGamesLeaderBoardDetail]: () => ActivityGamesLeaderBoardDetail,
  [views.activityGamesLeaderBoard]: () => ActivityGamesLeaderBoard,
  [views.activityGameLaunch]: () => ActivityGameLaunchView,
  [views.videoInfo]: () => VideoInfoView,
  [views.storeSelection]: () => StoreSelection,
  [views.myStores]: () => MyStoresView,
  [views.allStores]: () => AllStoresView,
  [views.searchStore]: () => SearchStoreView,
  [views.addStoreView]: () => AddStoreView,
  [views.pointsBreakdown]: () => PointsBreakdownView,
  [views.TransferPointsView]: () => TransferPointsView,
  [views.aboutLumora]: () => AboutLumoraView,
  [views.welcomePoints]: () => WelcomePoints,
  [views.legalPolicy]: () => LegalPolicyView,
  [views.loginTermsAndCondition]: () => LoginTermsAndConditionView,
  [views.termsConditionHtmlContent]: () => TermConditionHtmlContent,
  [views.checkoutTermsConditionHtmlContent]: () => CheckoutConditionHtmlContent,
};

export const rootRoutes = names.map(name => ({ name, getComponent: screens[name] ?? (() => NotBuiltView) }));
