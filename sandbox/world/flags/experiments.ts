import type { growthBookFeatureFlags } from '@/config/flags/experiments';
import type { Market } from '@/config/markets';
import type { ValueOf } from '@/utils/values';

/** Where a feature is on; those that are missing are off everywhere. */
const marketsWith: { readonly [Key in ValueOf<typeof growthBookFeatureFlags>]?: readonly Market[] } = {
  'enable-whatsapp-contact': ['Brazil', 'Colombia', 'Mexico'],
  'order-b2b-bff': ['Mexico', 'Poland', 'Turkey'],
  'credit-management': ['Argentina', 'Chile', 'Mexico', 'Poland', 'Portugal', 'Turkey'],
  'credit-management-warning-message': ['Poland', 'Turkey'],
  'bff-credit-management': ['Poland', 'Turkey'],
  'enable-digital-payments': ['Mexico'],
  'enable-lunar-calendar': ['Thailand'],
  'bff-delivery-service': ['Mexico', 'Poland', 'Turkey'],
  'product-catalog-carrousel': ['Mexico', 'Poland'],
  'free-goods-redemption': ['Poland', 'Turkey'],
  'show-store-owner-flag': ['Turkey'],
  'category-page-improvements': ['Mexico', 'Poland'],
  // The markets that take their notifications from there. Any other one would be left without.
  'bff-wmr-notification': ['Poland', 'Turkey'],
  'products-b2b-bff': ['DominicanRepublic', 'Mexico'],
  'vendor-api-required': ['Brazil', 'Colombia', 'DominicanRepublic', 'Turkey'],
};

/** Features by key, as the experiment service defines them. */
export type Experiments = Record<string, { defaultValue: unknown }>;

export const createExperiments = (market: Market): Experiments =>
  Object.fromEntries(
    Object.entries(marketsWith).map(([key, markets]) => [key, { defaultValue: markets.includes(market) }]),
  );
