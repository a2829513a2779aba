import type { VideoType } from '@/config/constants/activities';
import type {
  ActivityGame,
  DisplayTarget,
  GameLaunchParams,
  LeaderBoardSection,
  MustHaveTarget,
  SurveyEntry,
} from '@/features/activities/types';
import type { NotificationModalProps } from '@/features/notifications/types';
import type { FreeGoodReward, HistoryTab } from '@/features/orders/types';
import type { TaskOpening, VistrelTask } from '@/features/photoTasks/types';
import type { AddressParams, PlaceRewardOrderParams } from '@/features/rewardOrders/types';
import type { DisplayCategory, LearnItem, RackPictures } from '@/features/sellMore/types';

import type { modalViews, stackViews, views } from './views';

type Routes = typeof views & typeof modalViews & typeof stackViews;

export type RouteName = Routes[keyof Routes];

/** A route inside a navigator is reached by the navigator's name and the way down to it. */
type Into<Name extends RouteName> = { [Screen in Name]: { screen: Screen } & Handed<Screen> }[Name];

type Handed<Name extends RouteName> = undefined extends RouteParameters[Name]
  ? { params?: RouteParameters[Name] }
  : { params: RouteParameters[Name] };

type CatalogueTab =
  'PromotionCatalogue' | 'easyOrderSOContainer' | 'YourFavourites' | 'ProductCatalogue' | 'BrowseBrands';

/** Under this id wait the callbacks of a dialog that is a route. What it shows is among its parameters too. */
interface Dialog {
  modalId: string;
}

interface HtmlContent {
  /** The document's tag; the legal policy unless given. */
  contentTag?: string;
  /** Lets the user accept the data-protection policy, for which `onReturn` must be given. */
  isCheckBoxVisible?: boolean;
  checkBoxValue?: boolean;
  onReturn?: (answer: { GDPRPermissionValue: boolean }) => void;
  backButtonIconName?: 'x';
  redirectedFromPrivacyFooter?: boolean;
  redirectedFromRegistrationFirstStep?: boolean;
}

interface OrderDocument {
  contentTag: string;
  /** Its row in the opener's list of documents. */
  index: number;
  enableAcceptButton: boolean;
}

/** What the choice of a category is opened with by a banner that has chosen one already. */
export interface CategoryArrival {
  routeTypeId?: string | number;
  routeTypeName?: string;
  /** The catalogue's tab to open. */
  screen?: string;
  isComingFromHomePageBannerMexico?: boolean;
}

/** A store with top tabs gets its sub-category through `params`, which go on to the tab. */
interface Catalogue extends Omit<CategoryArrival, 'isComingFromHomePageBannerMexico'> {
  subCategoryId?: string | number;
  params?: { subCategoryId?: string | number };
}

/** The order tab's first screen is a row of tabs, the catalogue itself, or the choice of a category. */
interface OrderStart {
  screen?: CatalogueTab;
  params?: CategoryArrival & Promotions;
}

interface Promotions {
  /** All route types unless given. */
  routeTypeId?: string | number;
  /** The promotion that a banner asks for, and that banner's place among all published ones. */
  activePromotionID?: string | number;
  activeSlideIndex?: number;
}

interface ProductProof {
  productId: string | number;
  /** The route that opened it. */
  parent?: string;
}

interface PhotoTarget {
  /** The target's own id, not that of its execution. */
  storeExecutionId: string;
}

/** Screens say here what they are opened with. */
interface KnownParameters {
  LandingPage: { logout?: boolean } | undefined;
  bottomTab: Into<'HomeTab' | 'ActivityTab' | 'RewardsTab' | 'OrderTab' | 'BasketTab'> | undefined;
  HomeTab: Into<'Home' | 'ProductProof' | 'RewardDetails'> | undefined;
  ActivityTab: Into<'Activity' | 'SellMoreLearn' | 'activitySellMoreLearnDetail'> | undefined;
  RewardsTab:
    | Into<'Rewards' | 'RewardDetails' | 'CampaignTargetProducts' | 'SearchProduct' | 'ProductProof' | 'LoyaltyDetail'>
    | undefined;
  OrderTab:
    | Into<'Order' | 'ProductCatalogueView' | 'EasyOrders' | 'EasyOrderDetail' | 'SearchProduct' | 'ProductProof'>
    | undefined;
  BasketTab: Into<'Basket' | 'Checkout' | 'ReturnProductCatalogueView'> | undefined;
  Activity: Into<'SellMore' | 'Games' | 'Videos' | 'Survey'> | undefined;
  Rewards: Into<'Target' | 'RewardsCatalogue' | 'Offers'> | undefined;
  Order: OrderStart | undefined;
  /** Given at all, it makes the list a screen with a header. */
  EasyOrders: { showBackButton?: boolean } | undefined;
  EasyOrderDetail: { orderId: string | number };
  /** The order was more than the store's credit covered when the basket let it pass. */
  Checkout: { isCreditOrderWarning: boolean };
  HtmlContent: HtmlContent | undefined;
  TermsConditionHtmlContent: OrderDocument;
  OrderHistory: { permission?: string } | undefined;
  OrderDetail: { orderId: string | number; user_permissions?: string; selectedTab?: HistoryTab };
  ProductCatalogueView: Catalogue | undefined;
  PromotionCatalogue: Promotions | undefined;
  SearchProduct: undefined;
  ProductProof: ProductProof | undefined;
  productProofParent: ProductProof | undefined;
  RewardsCatalogue: { resetToDefault?: boolean } | undefined;
  RewardDetails: { rewardId: string | number };
  PlaceRewardOrder: PlaceRewardOrderParams | undefined;
  Address: AddressParams;
  /** Either says that the other receiver of cash has just been saved. */
  RewardOrderSummary: { selectAlternateNumber?: boolean; selectAlternateBeneficiaryNumber?: boolean } | undefined;
  AlternateNumber: { isEdit: boolean };
  RewardBeneficiaryView: { isEdit: boolean };
  LoyaltyDetail: { loyaltyId: string | number };
  OnBoarding: { isDisableBackButton: boolean };
  RewardProductsCatalogueView: { rewardProducts?: FreeGoodReward[] } | undefined;
  StoreSelection: { redirectedFrom?: RouteName } | undefined;
  /** `isLose` says that a quiz was just failed. */
  Games: { isLose?: boolean } | undefined;
  ActivityGameLaunch: { item: ActivityGame };
  activityGamesLeaderBoard: { item: GameLaunchParams };
  activityGamesLeaderBoardDetail: { item: LeaderBoardSection; logo?: string };
  activityGamesWheelOfFortune: { item: ActivityGame };
  activityGamesQuizPointRedemption: { item: ActivityGame; pointsWon: number };
  /** `videoId` is that of the content entry. */
  VideoInfo: { videoId: string; videoType: keyof typeof VideoType };
  VideoWebView: { videoId: string; videoURL?: string };
  surveyWebView: { item: SurveyEntry };
  WelcomeVideoPlayer: { videoId: string; videoLink: string; videoPosterImage: string };
  heroSkuDetail: { heroSKUData: MustHaveTarget };
  sellMoreAvailabilityDisplay: { data: DisplayTarget };
  CoolerShelfDetailView: { data: DisplayTarget };
  activitySellMoreFPChallenge: undefined;
  RacksAndCooler: undefined;
  RacksAndCoolerDetail: { rackItem: DisplayCategory };
  activitySellMoreRacksCooler: RackPictures | undefined;
  /** `hideButtons` makes it a page to read; `closeBtnLink` names where its close button leads. */
  OnboardingTaskView: { taskData: VistrelTask; hideButtons?: boolean; closeBtnLink?: 'executionVisualDetailView' };
  PhotoGuidelinesView: { taskData: VistrelTask };
  ExecutionVisualDetailView: TaskOpening | undefined;
  StoreExecutionDetail: PhotoTarget;
  storeExecutionGuide: PhotoTarget;
  storeExecutionGuideDetails: PhotoTarget;
  SellMoreLearn: undefined;
  activitySellMoreLearnDetail: { item: LearnItem; isFile: boolean };
  CustomerSupport: { isFromHelpBottomSheet?: boolean } | undefined;
  LoginPointsModalPopup: Dialog;
  NoInternetModalPopup: Dialog;
  UpdateAppModalPopup: Dialog;
  WelcomeDiscountModalPopup: Dialog;
  ShowTimeoutErrorPopUp: Dialog;
  NotificationModalView: Dialog & NotificationModalProps;
}

export type RouteParameters = {
  [Name in RouteName]: Name extends keyof KnownParameters ? KnownParameters[Name] : undefined;
};

/** Parameters may be left out where the screen can do without. */
export type ParametersOf<Name extends RouteName> = undefined extends RouteParameters[Name]
  ? [params?: RouteParameters[Name]]
  : [params: RouteParameters[Name]];

/** A route with the parameters that fit it, for tables of where something leads. */
export type Destination<Name extends RouteName = RouteName> = {
  [Route in Name]: { route: Route } & Handed<Route>;
}[Name];

/** The way to a screen inside a navigator. */
export type Nested<Navigator extends RouteName> = NonNullable<RouteParameters[Navigator]>;

/** The top tabs of a screen. */
export type PageOf<Screen extends 'Order' | 'Activity' | 'Rewards'> = NonNullable<Nested<Screen>['screen']>;
