import { permissions } from '@/config/constants/stores';
import { marksFurtherRule } from '@/pricing/promotions/onlinePromotions';
import { currentStoreId } from '@/state/currentStoreId';
import type { ContentItem } from '@/state/global/types';
import type { RootState } from '@/state/types';

type Content = readonly ContentItem[];
type Language = RootState['global']['currentLanguage'];

/** What the loading of one store's catalogue has done, where the state does not tell. */
export interface Progress {
  storeId: string;
  /** Answers for an earlier sign-in are dropped, so a new one asks anew. */
  signIn: number;
  /** Prices hold for their day. */
  day: string;
  /** The store only collects points: it gets no promotions and no split rule. */
  isCE: boolean;
  isProductBff: boolean;
  /** The language that was asked for. */
  content: 'loading' | { language: Language };
  /** The language in which everyone's content was last asked for here. */
  publicContent?: Language;
  hasPublicContentFailed?: boolean;
  /** The products service's names are in one language. */
  names?: Language;
  splitRule: 'none' | 'wanted' | 'loading' | 'asked';
  /** They name the minimum order and the place that an order goes to. */
  routeTypes: 'none' | 'loading' | 'loaded' | 'failed';
  /** What the banners were last chosen from. */
  published?: { content: Content; promotions: unknown };
  /** The prices hold the promotions that were bound last. */
  isPriced: boolean;
  /** The pricing under way; another's end is no longer wanted. */
  pricing?: symbol;
  /** Who wanted to order has seen that something could not be loaded. */
  isToldOfFailure?: boolean;
}

export type Step =
  /** Forgets the last store and asks for products, rules and content. */
  | 'open'
  // What the user's language lacks: it can change while an answer in the last one is on its way, or without an answer.
  | 'loadPublicContent'
  | 'loadContent'
  | 'loadNames'
  | 'askSplitRule'
  /** Works out which products each rule is for. */
  | 'bindPromotions'
  | 'publishBanners'
  | 'price';

export const isCEStore = (state: RootState) => state.store.storeType === permissions.CE;

/** The store's own content; nothing while it is on its way. */
export const contentOf = ({ global }: RootState, { content }: Progress): Content | undefined =>
  content === 'loading' ? undefined : global.contentDataWithToken;

/** The promotions whose banners are shown. */
export function promotionsOf({ productCart: { extraData } }: RootState, { isProductBff }: Progress) {
  return isProductBff ? extraData.promoList : extraData.allPromotionalProducts;
}

/** Whether a list of the content lacks the user's language, in which it was not asked for either. */
function lacksLanguage({ global }: RootState, list: 'contentData' | 'contentDataWithToken', asked: Language): boolean {
  const { currentLanguage: language, locales } = global;
  return !!language && asked !== language && !locales[list].includes(language);
}

/** What the loading of the catalogue does next; nothing while it waits, and when it is done. */
export function nextStep(state: RootState, progress: Progress | undefined): Step | undefined {
  const storeId = currentStoreId(state);
  const { signIn, loginstatus } = state.user;
  if (!storeId || !loginstatus) return undefined;
  if (progress?.storeId !== storeId || progress.signIn !== signIn || progress.isCE !== isCEStore(state)) return 'open';
  if (lacksLanguage(state, 'contentData', progress.publicContent)) return 'loadPublicContent';
  if (progress.content !== 'loading') {
    // The account can lose the store that the user goes on working for. That ends its content, too.
    const isGone = state.global.storeContentLoad === 'pending';
    if (isGone || lacksLanguage(state, 'contentDataWithToken', progress.content.language)) return 'loadContent';
  }
  if (progress.splitRule === 'wanted') return 'askSplitRule';
  if (state.product.loading) return undefined;
  if (progress.names && progress.names !== state.global.currentLanguage) return 'loadNames';

  const marks = state.productCart.dataLoaded;
  const content = contentOf(state, progress);
  const { published } = progress;
  const areBannersOld =
    content && (published?.content !== content || published.promotions !== promotionsOf(state, progress));
  if (progress.isProductBff) return areBannersOld && marks.formattedProductsLoaded ? 'publishBanners' : undefined;

  const { promotionRules } = state.promotion;
  if (promotionRules.promotions?.length) {
    // The content says which rules are online discounts, and that changes prices.
    if (!content) return undefined;
    if (!marks.allPromotionalProductsLoaded || !published) return 'bindPromotions';
    if (areBannersOld) return marksFurtherRule(content, promotionRules) ? 'bindPromotions' : 'publishBanners';
  }

  const knowsSplitRule = progress.splitRule === 'none' || marks.splitRulesLoaded;
  const isPriced = progress.isPriced && marks.formattedProductsLoaded;
  return marks.allPromotionalProductsLoaded && knowsSplitRule && !isPriced ? 'price' : undefined;
}

/** Which loads have failed, and can be repeated. */
export function failuresOf(state: RootState, progress: Progress) {
  const { global, product, promotion, productCart } = state;
  const hasRules = !progress.isCE && !progress.isProductBff;
  return {
    products: product.hasFailed,
    // A load that succeeds stores a list, if only an empty one.
    rules: hasRules && !promotion.loading && !promotion.promotionRules.promotions,
    splitRule: progress.splitRule === 'asked' && !productCart.dataLoaded.splitRulesLoaded,
    publicContent: !!progress.hasPublicContentFailed && lacksLanguage(state, 'contentData', undefined),
    content: progress.content !== 'loading' && global.storeContentLoad === 'failed',
    routeTypes: progress.routeTypes === 'failed',
  };
}

/** What an order would be priced with. A fault in the promotions must not stop a shop that knows of it. */
export function readinessOf(state: RootState, progress: Progress | undefined): 'ready' | 'loading' | 'failed' {
  if (!progress) return 'loading';
  const failures = failuresOf(state, progress);
  // Those that an earlier load brought will do.
  const lacksRouteTypes = state.product.categoriesLoadedFromAPI.length === 0;
  if (failures.products || failures.splitRule || (failures.routeTypes && lacksRouteTypes)) return 'failed';
  if (progress.routeTypes === 'loading' && lacksRouteTypes) return 'loading';

  const { dataLoaded: marks, extraData } = state.productCart;
  const isBound = progress.isProductBff || (progress.isPriced && marks.allPromotionalProductsLoaded);
  const knowsSplitRule = progress.splitRule === 'none' || marks.splitRulesLoaded;
  if (!marks.formattedProductsLoaded || !isBound || !knowsSplitRule) return 'loading';
  return extraData.formattedProducts.length > 0 && (!failures.rules || progress.isToldOfFailure) ? 'ready' : 'failed';
}
