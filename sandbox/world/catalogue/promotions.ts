/*
 * Decides which offers a store has and sends them in two forms: rules for the promotion service
 * and banners for the content. Both start from offersOf and share the ids, texts, dates and routes
 * of the offers, so a banner and its rule agree. For a large catalogue, further rules without
 * banners are added until a set total is reached. The price cut of a FIXED offer is also read from
 * here, by the code that builds product prices.
 */
import { picture } from '@sandbox/world/content/picture';
import { ordersOf } from '@sandbox/world/orders/orders';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

import { ContentTag } from '@/config/content/contentTags';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import { Banner_LANDING_PAGE } from '@/features/home/landingPages';
import type { PromotionField, PromotionRule } from '@/pricing/promotions/types';
import { PromoConditionType, PromotionType } from '@/pricing/promotions/vocabulary';
import type { SentContent } from '@/state/global/types';

import { largeCatalogue, storeTerms } from './catalogue';
import { roundSum, routeTypeOf } from './marketTerms';
import { type Offer, offers, welcomeOffer } from './offers';
import { textsOf } from './offerTexts';
import { type Article, articles, productId } from './range';

/**
 * A store takes part by the place of an offer in `offers`, not by its id, so inserting one in the
 * middle shifts the later ones for every store.
 */
const agreedOffers = (storeId: string) => {
  const { takesPart } = storeTerms(storeId);
  return offers.filter((_, place) => takesPart(place));
};

/** Percent that an offer takes off a product whatever is bought. The app only tells of it: the price must hold it. */
export function priceCutOf(storeId: string, { key }: Article): number {
  // Compares keys, not ids, because the later editions of a large range change the id but keep the
  // key. Only the first matching offer counts, so cuts do not add up.
  const cut = agreedOffers(storeId).find(
    ({ type, scope }) => type === PromotionType.FIXED && scope.articles.some(article => article.key === key),
  );
  // With no such offer the cut is 0, which adjustmentsOf then drops. An article of Kravelo Pop
  // gives 10 in a store that takes part in offer 7010.
  return cut && 'percent' in cut ? cut.percent : 0;
}

function offersOf(world: World, storeId: string): Offer[] {
  // Only a default value of exactly true counts; a missing experiment leaves all offers in.
  const hasProductsService = world.experiments['products-b2b-bff']?.defaultValue === true;
  // Orders are looked up on every call, so the welcome offer goes away once the store has its
  // first order.
  const isNew = storeTerms(storeId).isWelcomed && ordersOf(world, storeId).length === 0;
  return [
    ...agreedOffers(storeId).filter(({ needsRules }) => !(needsRules && hasProductsService)),
    ...(isNew ? [welcomeOffer] : []),
  ];
}

/**
 * This object and the next are shared by the rules of several types, so changing one in place
 * would change them all.
 */
const mostGifts = { max_allowed_items: 5 };
const oneGift = { reward_qty: 1 };

/** Every value stands at the place where the promotion service has it for the type. */
function fieldsOf(market: Market, offer: Offer): PromotionField[] {
  // Empty objects below are not filler to tidy away: they keep later values at their index. There
  // is no default case, so under strict null checks a new type of deal does not compile until it
  // has one.
  switch (offer.type) {
    case PromotionType.BUYXGETY:
      // The gift is at index 3 and the limit at index 4, one further than for a product list.
      return [{ buy_qty: offer.buy }, oneGift, {}, { gift_product: productId(offer.gift) }, mostGifts];
    case PromotionType.ProductListDiscount:
      return [{ buy_qty: offer.buy }, oneGift, { gift_product: productId(offer.gift) }, mostGifts];
    case PromotionType.BuyXGetYFromList:
      // The only type with a choice of gifts: their ids go together as one list at index 5.
      return [{ buy_qty: offer.buy }, oneGift, mostGifts, {}, {}, { giftProducts: offer.gifts.map(productId) }];
    case PromotionType.ProductCombinationDiscount:
      // No quantity to buy appears here, because the condition of the combination holds one for
      // each product.
      return [oneGift, {}, { gift_product: productId(offer.gift) }, mostGifts];
    case PromotionType.BuyXAmountGetYItem: {
      // The threshold is set in euros and turned into a sum for the market.
      const purchaseAmount = roundSum(market, offer.euros);
      // True for offer 7013 on the whole basket, false for 7009 on a brand.
      const withOutCondition = offer.scope.conditions.length === 0;
      return [
        { purchaseAmount },
        oneGift,
        mostGifts,
        {},
        {},
        { gift_product: productId(offer.gift) },
        { withOutCondition },
      ];
    }
    case PromotionType.FixedPercentDiscount:
      return [
        { buy_qty: offer.buy },
        { fixed_discount: offer.percent },
        {},
        {},
        {},
        {},
        { onlineDiscount: offer.isOnline ?? false },
      ];
    case PromotionType.LayeredDiscount: {
      // There is room for three tiers, so a fourth would not be sent, and a missing one leaves its
      // fields undefined. Offer 7002 gives 5 from 3 bought, 8 from 6 and 12 from 10.
      const [first, second, third] = offer.tiers;
      return [
        { buy_qty: first?.[0] },
        { first_layered_discount: first?.[1] },
        { buy_qty_second: second?.[0] },
        { second_layered_discount: second?.[1] },
        { buy_qty_third: third?.[0] },
        { third_layered_discount: third?.[1] },
      ];
    }
    case PromotionType.LayeredAndPercentageDiscount:
      // One number for each condition, in the same order: two packs with `buyOfEach` 2 give "2,2".
      return [
        { buy_quantity: offer.scope.conditions.map(() => offer.buyOfEach).join(',') },
        { percentage: offer.percent },
      ];
    case PromotionType.BxGyPoints:
      return [{ buy_qty: offer.buy }, { point: offer.points }, {}, {}, { maxAllowPoint: 10 }, { multi_list: false }];
    case PromotionType.FIXED:
      // It runs only while the product that it names as its gift is in stock.
      return [{ amount: 0 }, { percent: offer.percent }, { gift_product: offer.scope.articles[0]?.id }];
    case PromotionType.WelcomeDiscount:
      return [{ percentageDiscount: offer.percent }];
  }
}

function datesOf(hasEnded = false) {
  // Dates count from the start of today, so offers never go stale. A running offer began 7 days
  // ago and lasts to the end of the day 21 days from now.
  const today = dayjs().startOf('day');
  return {
    startDate: today.subtract(hasEnded ? 30 : 7, 'day').toISOString(),
    endDate: today
      .add(hasEnded ? -2 : 21, 'day')
      .endOf('day')
      .toISOString(),
  };
}

/**
 * The first article speaks for the whole scope, which is why an offer must keep to one route. An
 * empty scope gives undefined.
 */
const routeOf = (
  market: Market,
  {
    scope: {
      articles: [first],
    },
  }: Offer,
) => first && routeTypeOf(market, first.category);

/**
 * A layered offer has one benefit for each tier, such as PB7002-1 to PB7002-3; any other offer has
 * just one.
 */
const ruleOf = (world: World, offer: Offer): PromotionRule => ({
  id: offer.id,
  externalId: `PR${offer.id}`,
  conditionsExternalId: `PC${offer.id}`,
  benefits: ('tiers' in offer ? offer.tiers : [offer]).map((_, tier) => ({
    benefitsexternalId: `PB${offer.id}-${tier + 1}`,
  })),
  ...datesOf(offer.hasEnded),
  actions: [{ type: offer.type, fields: fieldsOf(world.market, offer), message: textsOf(world, offer).title }],
  conditions: offer.scope.conditions,
  routeTypeId: routeOf(world.market, offer),
});

/** The offers on lists of products once more, each on ten products of a later edition of the range. */
function furtherRules(world: World, count: number): PromotionRule[] {
  // Taken from all offers, not just the store's own. Offer 7008 drops out because it has two
  // conditions, while one on a brand can stay, since its condition is replaced below.
  const patterns = offers
    .filter(({ scope, needsRules, hasEnded }) => !needsRules && !hasEnded && scope.conditions.length === 1)
    .map(offer => ruleOf(world, offer));
  // Counts the full editions after the first, so the large catalogue must hold at least two. With
  // 1000 products and 100 articles it is 9, numbered 1 to 9.
  const editions = Math.floor(largeCatalogue.products / articles.length) - 1;
  return Array.from({ length: count }, (_, place) => {
    const edition = 1 + (place % editions);
    // Moves on by nine articles after each round of editions, so neighbouring lists of ten share
    // one. With 9 editions, places 0 to 8 start at article 0 and places 9 to 17 at article 9. Near
    // the end of the range a list can be shorter than ten.
    const first = (Math.floor(place / editions) * 9) % articles.length;
    // Must use the same step as largeRange: edition 2 adds 20,000 to the id.
    const products = articles.slice(first, first + 10).map(({ id }) => String(Number(id) + edition * 10_000));
    return {
      ...patterns[place % patterns.length],
      id: String(8000 + place),
      routeTypeId: undefined,
      conditions: [{ type: PromoConditionType.Product, products }],
    };
  });
}

/** A store's promotions, as the promotion service sends them. */
export function rulesOf(world: World, storeId: string): PromotionRule[] {
  const rules = offersOf(world, storeId).map(offer => ruleOf(world, offer));
  // A store without any offers stays without, even when the catalogue is large.
  const isFilledUp = world.catalogue.isLarge && rules.length > 0;
  // The total includes the store's own rules. If they already exceed it, the negative length makes
  // an empty array and nothing is added.
  return isFilledUp ? [...rules, ...furtherRules(world, largeCatalogue.promotions - rules.length)] : rules;
}

const isOnline = (offer: Offer) => 'isOnline' in offer && offer.isOnline === true;

/** The first banner that is listed has none. */
const grounds = ['#FFF4D6', '#E5F1FB', '', '#FDE9E4', '#E6F5EB', '#F1E9FB'];

/**
 * Goes by place and not by offer, starting over after six, so place 6 looks like place 0. A banner
 * without a ground gets no text colours either.
 */
function coloursOf(place: number): SentContent['parameters'] {
  const ground = grounds[place % grounds.length];
  if (!ground) return undefined;
  return [
    { key: 'background-color', value: ground },
    { key: 'textColor', value: '#171717' },
    { key: 'subTitleColor', value: '#005BAD' },
  ];
}

/**
 * Points are checked first; of the rest, online offers lead to all products and the others to the
 * promotions.
 */
function landingPageOf(offer: Offer): string {
  if (offer.type === PromotionType.BxGyPoints) return Banner_LANDING_PAGE.ActivitySellMorepage;
  return isOnline(offer) ? Banner_LANDING_PAGE.OrderAllProductsPage : Banner_LANDING_PAGE.OrderPromotionsForYouPage;
}

/** The content that tells a store of its promotions. */
export function bannersOf(world: World, storeId: string): SentContent[] {
  const { isMexico } = useFeatureFlags(CountrySiteId[world.market]);
  // Those that the promotions tab leaves out come first, so a banner has another place there than in the content.
  const rankOf = (offer: Offer) => (offer.isHidden || isOnline(offer) ? 0 : 1);
  // Sorting in place is harmless here because offersOf returns a new array. The sort is stable, so
  // within each rank the order of `offers` is kept: 7014 and 7015 come first, then 7001.
  const ranked = offersOf(world, storeId).sort((one, other) => rankOf(one) - rankOf(other));
  return ranked.map((offer, place) => {
    const { title, terms, tag, brand } = textsOf(world, offer);
    // The same dates as in the rule, so that a banner does not outlive its promotion.
    const { startDate, endDate } = datesOf(offer.hasEnded);
    return {
      id: `promotion-${offer.id}`,
      tags: [ContentTag.PROMOTIONS],
      version_number: 1,
      displayOrder: place + 1,
      title: tag,
      excerpt: brand,
      content: title,
      parameters: coloursOf(place),
      images: [{ id: offer.id, image: picture(`banner-${offer.banner}`), imageText: terms }],
      promotionID: offer.id,
      hideBanner: isOnline(offer),
      hidePromotion: offer.isHidden ?? false,
      StartDate: startDate,
      EndDate: endDate,
      RouteTypeId: routeOf(world.market, offer),
      ...(isMexico && { landingPage: landingPageOf(offer) }),
    };
  });
}
