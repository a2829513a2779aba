/*
 * Builds all the rewards of a market: the catalogue, the bonus rewards and the offers, with the
 * rules for earning and spending points. Designs are short templates that createReward turns into
 * full rewards with translated texts, and createRewards picks those that the market has and
 * numbers them by their place. The result is live state, not only a list: stock, quotas and
 * reservations change as orders are placed. Each call makes new objects, so two results share none
 * of these.
 */
import { roundSum } from '@sandbox/world/catalogue/marketTerms';
import { picture } from '@sandbox/world/content/picture';
import { byLocale, written } from '@sandbox/world/languages';
import type { RewardOrder } from '@sandbox/world/orders/orders';
import type { User } from '@sandbox/world/session/users';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import { troubleAt } from '@sandbox/world/stores/troubledStores';

import { RewardsType } from '@/config/codes/rewardTypes';
import type { ByMarket, Market } from '@/config/markets';
import type { RewardCatalogueItem } from '@/features/rewards/types';

import { descriptions, phrases, titles } from './texts';

/**
 * There is one object for each reward, and order lines and reservations point at it. A copy would
 * have a stock of its own and miss later changes.
 */
export interface Reward extends Omit<RewardCatalogueItem, 'inStock' | 'loyaltyCoupon'> {
  id: number;
  rewardType: string;
  points: number;
  /**
   * Units left for all stores together, unlike the quota, which is counted for each store.
   */
  stock: number;
  /** How many a store may have, and how many each has had. */
  quota?: { units: number; taken: Map<string, number> };
  /** What its codes look like, if it gives any at once. */
  codeStyle?: 'plain' | 'marks' | 'link';
}

/**
 * Holds the reward itself and not its id, so that returning a reserved order reaches the same
 * stock and quota.
 */
export interface Line {
  reward: Reward;
  quantity: number;
}

/**
 * An empty map of codes does not mean that the offer needs none: those whose code is still to be
 * fetched begin that way.
 */
export interface Offer extends Reward {
  /** The codes that stores have got, by their ids. */
  codes: Map<string, string>;
  /** The ids of stores that are not made this offer. */
  closedTo: string[];
}

/**
 * The lists hold what this one market has; where it lacks bonus rewards or offers, they are empty.
 */
export interface Rewards {
  catalogue: Reward[];
  bonusRewards: Reward[];
  offers: Offer[];
  /** A bonus is due at every `orderCount`th order of a store, `orderLimit` times. */
  bonusRule: { orderCount: number; orderLimit: number };
  /** The stores that are told of their bonus, which is due; the others are two orders into their first one. */
  announcedAt: string[];
  /** The orders that wait for the payment page, by their numbers. */
  reservations: Map<string, { storeId: string; order: RewardOrder; lines: Line[]; points: number }>;
  /**
   * A limit of 0 stands in each market without the limit extra, so 0 has to be told apart from a
   * real amount.
   */
  settings: { PointsPerCurrencyUnit: number; maxRedeemableCurrency: number; maxRedeemableRewardPercent: number };
}

/**
 * What is left out gets its default in createReward. The quota is only the number of units here;
 * the count of what was taken is added there.
 */
interface Design extends Partial<Pick<Reward, 'stock' | 'taxRate' | 'codeStyle'>> {
  quota?: number;
  title: keyof typeof titles;
  kind: keyof typeof describedAs;
  points: number;
  drawing: string;
  /** Its length, width and height, and its weight. */
  measures?: readonly [string, string];
  /** Of cash, in euros. */
  value?: number;
}

/**
 * The keys are also the list of allowed kinds, since Design takes its type from them. A new kind
 * therefore needs a description here first.
 */
const describedAs = {
  Product: descriptions.withOrder,
  Digital: descriptions.code,
  'Digital Pre-Order': descriptions.laterCode,
  Physical: descriptions.shipped,
  'Visa Card': descriptions.card,
  'Dalvero Voucher': descriptions.code,
  Cash: descriptions.cash,
  [RewardsType.BonusProducts]: descriptions.withOrder,
  [RewardsType.Loyalty]: descriptions.offer,
};

/**
 * Only the rewardType that is shown changes. Descriptions and texts are still chosen by the kind
 * of the design.
 */
const kindsInTurkey: Partial<Record<Design['kind'], string>> = {
  Digital: 'Digital Coupon',
  'Dalvero Voucher': 'Qel Voucher',
};

/**
 * The place decides the id, beginning at 101. Past orders name rewards by these ids, so a design
 * added or moved here shifts all that follow, the cash rewards included.
 */
const everywhere: readonly Design[] = [
  { title: 'phoneCredit', kind: 'Digital', points: 100, drawing: 'reward-phone-credit', codeStyle: 'plain' },
  { title: 'crisps', kind: 'Product', points: 150, drawing: 'product-case-crisps', taxRate: 10 },
  { title: 'cola', kind: 'Product', points: 200, drawing: 'product-case-cola', taxRate: 10 },
  { title: 'nextOrder', kind: 'Dalvero Voucher', points: 250, drawing: 'reward-voucher', codeStyle: 'link' },
  { title: 'chocolate', kind: 'Product', points: 280, drawing: 'product-case-chocolate', taxRate: 10, stock: 0 },
  {
    title: 'backpack',
    kind: 'Physical',
    points: 300,
    drawing: 'reward-backpack',
    taxRate: 10,
    measures: ['45 × 30 × 15', '0.6'],
  },
  { title: 'cinema', kind: 'Digital', points: 350, drawing: 'reward-voucher', codeStyle: 'marks', quota: 1 },
  { title: 'shopping', kind: 'Digital Pre-Order', points: 400, drawing: 'reward-gift-box' },
  {
    title: 'kettle',
    kind: 'Physical',
    points: 500,
    drawing: 'reward-kettle',
    stock: 1,
    measures: ['22 × 16 × 25', '1.1'],
  },
  { title: 'fuel', kind: 'Digital Pre-Order', points: 600, drawing: 'reward-voucher' },
  { title: 'headphones', kind: 'Physical', points: 700, drawing: 'reward-headphones', stock: 0 },
  { title: 'card', kind: 'Visa Card', points: 800, drawing: 'reward-card' },
  { title: 'speaker', kind: 'Physical', points: 900, drawing: 'reward-speaker', taxRate: 18 },
  { title: 'scales', kind: 'Physical', points: 1100, drawing: 'reward-scales', measures: ['34 × 33 × 12', '2.8'] },
  { title: 'phone', kind: 'Physical', points: 1500, drawing: 'reward-phone' },
  { title: 'television', kind: 'Physical', points: 1800, drawing: 'reward-television', measures: ['96 × 8 × 56', '7'] },
  { title: 'fridge', kind: 'Physical', points: 2000, drawing: 'reward-fridge', measures: ['55 × 58 × 145', '48'] },
];

/**
 * These come after the 17 designs above and so get 118 and 119.
 */
const cash: readonly Design[] = [
  { title: 'cash', kind: 'Cash', points: 200, value: 2, drawing: 'reward-card' },
  { title: 'bigCash', kind: 'Cash', points: 500, value: 5, drawing: 'reward-card' },
];

/**
 * Numbered on their own from 201, so changes to the catalogue do not move them.
 */
const bonus: readonly Design[] = [
  { title: 'giftBox', kind: RewardsType.BonusProducts, points: 100, drawing: 'reward-gift-box', taxRate: 10 },
  { title: 'energy', kind: RewardsType.BonusProducts, points: 120, drawing: 'product-case-energy', taxRate: 10 },
];

/**
 * How an offer is redeemed decides in createOffers whether it has codes, an address, or stores
 * that it is closed to. The ids begin at 301 in this order.
 */
const offers = [
  { title: 'cinema', drawing: 'reward-voucher', redeemedBy: 'code to fetch' },
  { title: 'phoneCredit', drawing: 'reward-phone-credit', redeemedBy: 'fetched code' },
  { title: 'scales', drawing: 'reward-scales', redeemedBy: 'address' },
  { title: 'backpack', drawing: 'reward-backpack', redeemedBy: 'nothing' },
  { title: 'fuel', drawing: 'reward-voucher', redeemedBy: 'fetched code', stock: 0 },
  { title: 'speaker', drawing: 'reward-speaker', redeemedBy: 'code to fetch', stock: 0 },
] as const;

/** What the rewards of some markets have besides. */
const extras: ByMarket<readonly ('cash' | 'bonus' | 'limit')[]> = {
  Colombia: ['cash'],
  Brazil: ['cash'],
  Spain: ['limit'],
  Turkey: ['cash', 'bonus'],
  Russia: ['limit'],
  Portugal: [],
  NewZealand: [],
  DominicanRepublic: ['cash'],
  Romania: [],
  Mexico: [],
  MexicoWholesaler: [],
  Thailand: [],
  Poland: ['bonus'],
  Chile: [],
  Argentina: [],
};

/**
 * The defaults apply only to what is left out, so a stock of 0 stays 0 and does not become 50.
 */
function createReward(market: Market, id: number, design: Design): Reward {
  const { kind, points, value, measures, stock = 50, taxRate = 20 } = design;
  // Looked up by kind and not by rewardType, because describedAs has no key for the Turkish names.
  const description = describedAs[kind];
  return {
    id,
    rewardId: `RW-${id}`,
    rewardType: (market === 'Turkey' && kindsInTurkey[kind]) || kind,
    title: byLocale(market, titles[design.title]),
    shortDescription: byLocale(market, description),
    longDescription: written(market, said =>
      kind === 'Physical'
        ? `<p><b>${said(titles[design.title])}</b></p><ul><li>${said(phrases.warranty)}</li><li>${said(phrases.whileInStock)}</li></ul>`
        : said(phrases.whileInStock),
    ),
    thumbnailImage: picture(design.drawing),
    showOnHomePage: true,
    points,
    value: value && roundSum(market, value),
    stock,
    quota: design.quota ? { units: design.quota, taken: new Map() } : undefined,
    codeStyle: design.codeStyle,
    taxRate: market === 'Turkey' ? taxRate : undefined,
    detail: measures && {
      size: byLocale(market, phrases.medium),
      dimensions: written(market, () => `${measures[0]} cm`),
      weight: written(market, () => `${measures[1]} kg`),
      color: byLocale(market, phrases.black),
      package: byLocale(market, phrases.box),
    },
  };
}

/**
 * Offers cost no points. Only those with a fetched code start with one for each store: the second
 * offer, at place 1, gives a store whose id ends in 4567 the code CLUB-14567. The stores of owner
 * 303 are shut out of the offers whose redeemedBy lacks the word code, here the scales and the
 * backpack.
 */
const createOffers = (market: Market, storeIds: readonly string[]): Offer[] =>
  offers.map(({ redeemedBy, ...design }, place) => ({
    ...createReward(market, 301 + place, { ...design, kind: RewardsType.Loyalty, points: 0 }),
    isCouponBasedLoyaltyReward: redeemedBy === 'code to fetch' || redeemedBy === 'fetched code',
    loyaltyUrl: redeemedBy === 'address' ? 'https://example.com/offers/scales' : undefined,
    // One owner has no offer without a code.
    closedTo: redeemedBy.includes('code') ? [] : storeIds.filter(id => ownerAndPlace(id).owner === 303),
    codes: new Map(redeemedBy === 'fetched code' ? storeIds.map(id => [id, `CLUB-${place}${id.slice(-4)}`]) : []),
  }));

export function createRewards(market: Market, users: readonly User[]): Rewards {
  // One flat list of the stores of all users, from which codes, closed stores and announcements
  // are worked out.
  const storeIds = users.flatMap(({ customer }) => customer.contact.map(({ storeId }) => storeId));
  const hasLimit = extras[market].includes('limit');
  // The catalogue is numbered before it is filtered. Turkey therefore has no 112, the card, but
  // its speaker is 113 as elsewhere, and past orders find the same reward under the same id. A
  // bonus falls due at a store's 5th, 10th and 15th order. Offers exist in Chile alone, and the
  // limits on redeeming are set only for markets with the limit extra, which are Spain and Russia.
  return {
    catalogue: [...everywhere, ...(extras[market].includes('cash') ? cash : [])]
      .map((design, place) => createReward(market, 101 + place, design))
      .filter(({ rewardType }) => market !== 'Turkey' || rewardType !== 'Visa Card'),
    bonusRewards: extras[market].includes('bonus')
      ? bonus.map((design, place) => createReward(market, 201 + place, design))
      : [],
    offers: market === 'Chile' ? createOffers(market, storeIds) : [],
    reservations: new Map(),
    bonusRule: { orderCount: 5, orderLimit: 3 },
    announcedAt: storeIds.filter(id => troubleAt(market, ownerAndPlace(id))?.isBonusDue),
    settings: {
      PointsPerCurrencyUnit: market === 'Turkey' ? 0.35 : 10,
      // The worth of 1,000 points.
      maxRedeemableCurrency: hasLimit ? 100 : 0,
      maxRedeemableRewardPercent: hasLimit ? 20 : 0,
    },
  };
}
