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
import { CustomerServiceView } from '@/features/support/views/CustomerServiceView';
import { FaqView } from '@/features/support/views/FaqView';
import { UserFeedbackView } from '@/features/support/views/UserFeedbackView';
import { WelcomeVideoPlayer } from '@/features/welcome/views/WelcomeVideoPlayer';
import { WelcomeView } from '@/features/welcome/views/WelcomeView';

import { AnimatedBottomTabNavigator } from './mainTabs/AnimatedBottomTabNavigator';
import { CustomerSupportStackNavigator } from './tabStacks/CustomerSupportStackNavigator';

/** A screen is loaded when it is first opened. */
const page = (name: RouteName, getComponent: () => ComponentType) => ({ name, getComponent });

/** The full-page screens outside the tabs; the first one starts the app. */
export const rootRoutes = [
  page(views.splash, () => SplashView),
  page(views.welcome, () => WelcomeView),
  page(views.welcomeVideoPlayer, () => WelcomeVideoPlayer),
  page(views.account, () => AccountView),
  page(views.login, () => LoginView),
  page(views.forgotPassword, () => ForgotPasswordView),
  page(views.verification, () => VerifyCodeView),
  page(views.resetPassword, () => ResetPasswordView),
  page(views.MainTab, () => AnimatedBottomTabNavigator),
  page(views.orderHistory, () => OrderHistoryView),
  page(views.registration, () => RegistrationView),
  page(views.orderDetail, () => OrderContentView),
  page(views.editProfile, () => EditProfileView),
  page(views.faq, () => FaqView),
  page(views.OnBoarding, () => OnBoardingView),
  page(views.rewardOrderSummary, () => RewardOrderSummaryView),
  page(views.TransferPointsView, () => TransferPointsView),
  page(views.alternateNumber, () => AlternatePhoneNumberView),
  page(views.myStores, () => MyStoresView),
  page(views.placeRewardOrder, () => PlaceRewardOrderView),
  page(views.changePassword, () => ChangePasswordView),
  page(views.pointsBreakdown, () => PointsBreakdownView),
  page(views.rewardsCatalogue, () => RewardsCataloguePage),
  page(views.htmlContent, () => HtmlContentView),
  page(views.yourRewardsView, () => YourRewardsView),
  page(views.settingNotification, () => SettingNotificationView),
  page(views.storeSelection, () => StoreSelection),
  page(views.loginTermsAndCondition, () => LoginTermsAndConditionView),
  page(views.videoInfo, () => VideoInfoView),
  page(views.addEditCustomAddress, () => AddressView),
  page(views.notificationList, () => NotificationListView),
  page(views.surveyWebView, () => SurveyWebView),
  page(views.phoneNumberUpdateView, () => PhoneNumberUpdateView),
  page(views.racksAndCooler, () => RacksAndCoolerCategoryView),
  page(views.racksAndCoolerDetail, () => RacksAndCoolerDetailView),
  page(views.activitySellMoreRacksCooler, () => ActivitySellMoreRacksCooler),
  page(views.heroSkuDetail, () => HeroSkuDetailView),
  page(views.productProofParent, () => ProductProofView),
  page(views.sellMoreAvailabilityDisplay, () => SellMoreAvailabilityDisplay),
  page(views.welcomePoints, () => WelcomePoints),
  page(views.activityGamesLeaderBoard, () => ActivityGamesLeaderBoard),
  page(views.activityGamesLeaderBoardDetail, () => ActivityGamesLeaderBoardDetail),
  page(views.activityGameLaunch, () => ActivityGameLaunchView),
  page(views.activitySellMoreFPChallenge, () => FirstPositionChallengeView),
  page(views.termsConditionHtmlContent, () => TermConditionHtmlContent),
  page(views.activityGamesQuizPointRedemption, () => ActivityGamesQuizPointRedemption),
  page(views.activityGamesWheelOfFortune, () => ActivityGamesWheelOfFortune),
  page(views.searchNotification, () => SearchNotificationView),
  page(views.checkoutTermsConditionHtmlContent, () => CheckoutConditionHtmlContent),
  page(views.userFeedback, () => UserFeedbackView),
  page(views.videoWebView, () => VideoWebView),
  page(views.legalPolicy, () => LegalPolicyView),
  page(views.depositsCatalogueView, () => DepositsCatalogueView),
  page(views.coolerShelfDetailView, () => CoolerShelfDetailView),
  page(views.allStores, () => AllStoresView),
  page(views.searchStore, () => SearchStoreView),
  page(views.customerSupport, () => CustomerSupportStackNavigator),
  page(views.customerService, () => CustomerServiceView),
  page(views.rewardBeneficiaryView, () => RewardBeneficiaryView),
  page(views.storeExecutionDetail, () => StoreExecutionDetailView),
  page(views.storeExecutionGuide, () => StoreExecutionGuideView),
  page(views.storeExecutionGuideDetails, () => StoreExecutionGuideDetailsView),
  page(views.changeEmail, () => ChangeEmailView),
  page(views.aboutLumora, () => AboutLumoraView),
  page(views.addStoreView, () => AddStoreView),
  page(views.rewardProductsCatalogueView, () => RewardProductsCatalogueView),
  page(views.photoGuidelinesView, () => PhotoGuidelinesView),
  page(views.onboardingTaskView, () => OnboardingTaskView),
  page(views.executionVisualDetailView, () => ExecutionVisualDetailView),
];
