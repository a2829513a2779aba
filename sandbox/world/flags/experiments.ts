import type { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { ByMarket, Market } from '@/config/markets';
import type { ValueOf } from '@/utils/values';

/** The features that are on in a market; those that no market has are not defined at all. */
const features: ByMarket<readonly ValueOf<typeof growthBookFeatureFlags>[]> = {
  Colombia: ['enable-whatsapp-contact', 'vendor-api-required'],
  Brazil: ['enable-whatsapp-contact', 'vendor-api-required'],
  Spain: [],
  Turkey: [
    'order-b2b-bff',
    'credit-management',
    'credit-management-warning-message',
    'bff-credit-management',
    'bff-delivery-service',
    'free-goods-redemption',
    'show-store-owner-flag',
    // Turkey and Poland take their notifications from there. Any other market would be left without.
    'bff-wmr-notification',
    'vendor-api-required',
  ],
  Russia: [],
  Portugal: ['credit-management'],
  NewZealand: [],
  DominicanRepublic: ['products-b2b-bff', 'vendor-api-required'],
  Romania: [],
  Mexico: [
    'enable-whatsapp-contact',
    'order-b2b-bff',
    'credit-management',
    'enable-digital-payments',
    'bff-delivery-service',
    'product-catalog-carrousel',
    'category-page-improvements',
    'products-b2b-bff',
  ],
  MexicoWholesaler: [],
  Thailand: ['enable-lunar-calendar'],
  Poland: [
    'order-b2b-bff',
    'credit-management',
    'credit-management-warning-message',
    'bff-credit-management',
    'bff-delivery-service',
    'product-catalog-carrousel',
    'free-goods-redemption',
    'category-page-improvements',
    'bff-wmr-notification',
  ],
  Chile: ['credit-management'],
  Argentina: ['credit-management'],
};

/** Features by key, as the experiment service defines them. */
export type Experiments = Record<string, { defaultValue: unknown }>;

export const createExperiments = (market: Market): Experiments =>
  Object.fromEntries(
    Object.values(features)
      .flat()
      .map(key => [key, { defaultValue: features[market].includes(key) }]),
  );
