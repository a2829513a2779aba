import type { API } from '@/api/callParams';
import type { BasketFeatureFlags } from '@/features/basket/types';
import type { Store, StoreLocation } from '@/features/session/types';
import type { ProductFilterGroup } from '@/filters/filterTypes';
import type { PricedProduct } from '@/pricing/products/localisedProduct';
import type { Id, OrderProduct, Product, Texts } from '@/pricing/products/types';
import type { PromotionalProduct, PromotionRule, PromotionRules, WelcomeDiscount } from '@/pricing/promotions/types';
import type { NotificationGroup } from '@/state/notifications/types';

/** What the catalogue says of itself beside its products. */
export interface CatalogueMetadata {
  /** Pictures of the cards for all products, all snacks and all beverages. */
  allProducts?: string;
  snackImage?: string;
  beverageImage?: string;
  /** Category types separated by ",". */
  productPointsEligibleCategory?: string;
  /** English category names in display order, each with its sub-categories' names in order. */
  displayCategory?: Record<string, string[]>;
  highlightedDisplayCategories?: { subCategoryId: Id; name?: Texts | string; imageUrl?: string }[];
}

export interface ProductsAnswer<Entry = Product> {
  products: Entry[];
  metadata?: CatalogueMetadata | null;
}

export interface InventoryEntry {
  id: Id;
  outStock?: boolean | null;
}

export interface DataSource {
  /** One of `API`; the back end unless it says otherwise. */
  type?: (typeof API)[keyof typeof API];
}

export interface SubCategory {
  subCategoryId: Id;
  /** Entries that the app makes up itself have one text. */
  subCategoryName?: Texts | string | null;
  subCategoryImageUrl?: string | null;
}

export interface Category {
  categoryID: string;
  categoryName?: Texts | null;
  categoryImageUrl?: string | null;
  subCategories: SubCategory[];
}

/** Products of one delivery route, in markets whose catalogue is split by route. */
export interface RouteTypeCategory {
  siteId?: string;
  routeTypeId: Id;
  routeId?: string;
  locationId?: string;
  /** YYYY-MM-DD */
  nextVisitDate?: string;
  /** Until this moment an order comes with the next visit. */
  cutoffDate?: string;
  image?: string;
  thumbnail?: Texts;
  title?: Texts;
  shortTitle?: Texts;
  minimumOrderAmount?: number | null;
}

/** Brands of a catalogue with their products. */
export interface BrandEntry {
  brandId: Id;
  brandName?: Texts | null;
  brandImage?: string | null;
  products: Product[];
}

/** A line of the suggested-order service's answer. */
export interface SuggestedOrderProduct {
  /** All lines of one recommendation carry the same. */
  batchId?: Id;
  /** The product's `externalId`. */
  productId: Id;
  suggestedUnits?: string | number;
  displayRank?: number;
  NRouteType?: string;
  CIDRoute?: string;
  DSchedStartTime?: string;
  /** "Y" marks a hero product. */
  herosFlag?: string;
}

export interface SuggestedSku {
  id: Id;
  parentId?: Id | null;
  routeTypeId?: Id;
  description?: Texts;
}

/** Products offered as a last addition before the checkout. */
export interface SuggestedSkuSet {
  skus: SuggestedSku[];
  skuDesc?: Texts;
}

/** A promotion of products that arrive priced, with the products that carry it. */
export interface PromoListEntry {
  id: Id;
  productIds: Id[];
  type: string;
  message: Texts;
  /** Set on the device where the store's content hides the promotion's banner. */
  isOnlineFixedPromo?: boolean;
}

/** The catalogue priced for the store, with what the basket needs to go on pricing. */
export interface PricedCatalogue {
  products: OrderProduct[];
  siteId: number;
  location?: StoreLocation[];
  featureFlags: BasketFeatureFlags;
  /** The products service priced it, and named its promotions. */
  isProductBff?: boolean;
  promoList?: PromoListEntry[];
}

/** The store's promotions, bound to its products. */
export interface BoundPromotions {
  /** Products that arrive priced stand here themselves. */
  promotionalProducts: (PromotionalProduct | PricedProduct)[];
  welcomeDiscount: WelcomeDiscount;
  /** There are none, and whether the load has ended is said by the action that follows. */
  cleanup?: boolean;
}

/** What the user browses: snacks or beverages, or the products of one delivery route. */
export interface CategoryChoice {
  categoryType?: string | null;
  routeTypeId?: Id | null;
}

/** The filter groups of each sub-category by its id; those of all products stand under 0. */
export type ProductFilterTable = Record<string, ProductFilterGroup[]>;

export interface ProductState {
  loading: boolean;
  /** The last load brought nothing, so the catalogue is empty for want of an answer. */
  hasFailed: boolean;
  /** For the device to price: none with the products service. The basket's `extraData` has the catalogue of either. */
  products: Product[];
  /** Deposit products, kept apart for away-from-home stores. */
  depositsProduct: Product[];
  categories: Category[] | null;
  allSubCategories: SubCategory[] | null;
  allProductFilters: ProductFilterTable;
  snacksSubCategories: SubCategory[] | null;
  beveragesSubCategories: SubCategory[] | null;
  snacksProductFilters: ProductFilterTable;
  beveragesProductFilters: ProductFilterTable;
  allHighlightedSubCategories: SubCategory[] | null;
  displayHighlightedSubCategories: { item: SubCategory }[];
  allProductURL?: string | null;
  snackProductImageURL?: string | null;
  beverageProductImageURL?: string | null;
  /** Category types separated by ",". */
  productPointsEligibleCategory?: string;
  categoriesSortOrder?: Record<string, string[]> | null;
  categoriesLoadedFromAPI: RouteTypeCategory[];
  suggestedSKUs: SuggestedSkuSet | null;
  allSuggestedRecommendations: SuggestedOrderProduct[];
  /** False when the last answer for this store, which may be of an earlier run, held no recommendation. */
  mayHaveSuggestions: boolean;
  /** In this run, and not loaded since. */
  haveSuggestionsFailed: boolean;
  /** What the user browses: "SNACK" or "BEVERAGE". */
  selectedCategoryType?: string | null;
  selectedRouteTypeId?: Id | null;
  /** When the user chose the category type, ISO 8601: the choice holds for that day. */
  categoryTypeExpirationDate: string | null;
  /** The order tab is to open the catalogue of a route type. */
  needsToRedirect: boolean;
  suggestedOrder: SuggestedOrderProduct[];
  /** ISO 8601 */
  suggestedOrderDate: string | null;
  suggestedOrderLoading: boolean;
  selectedSubCategoryId: Id | null;
  selectedBrandProducts: Product[] | null;
  allBrands: BrandEntry[] | null;
  userBrands: BrandEntry[] | null;
}

export interface ProductCategoriesState {
  categories: Category[];
  subCategories: SubCategory[];
  productFilters: ProductFilterTable;
  loading: boolean;
  /** Milliseconds since the epoch, 0 without a successful load. */
  lastFetched: number;
  /** The store that the categories were loaded for. */
  storeId: string;
}

export interface PromotionState {
  loading: boolean;
  promotions: PromotionRule[];
  /** The current store's rules. */
  promotionRules: PromotionRules;
  allPromotionFilters: ProductFilterTable;
  /** The filters that the user selected. */
  promotionFilters: ProductFilterGroup[];
  selectedFilteredPromotionProducts?: OrderProduct[];
  promotionProducts: OrderProduct[];
  allPromotionalProducts: BoundPromotions['promotionalProducts'];
  /** Null until it is worked out. */
  welcomeDiscount?: WelcomeDiscount | null;
}

/** The three searches share the two texts. */
export interface SearchState {
  loading: boolean;
  searchedProductList: OrderProduct[];
  searchedList: Store[];
  searchedNotificationList?: NotificationGroup[];
  searchText: string;
  /** The recent search that was chosen last. */
  recentSearchText: string;
}
