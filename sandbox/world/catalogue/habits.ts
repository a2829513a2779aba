import { byLocale } from '@sandbox/world/languages';
import { deliveryDay, routeIdOf } from '@sandbox/world/orders/deliveries';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';
import dayjs from 'dayjs';

import { permissions } from '@/config/constants/stores';
import type { Market } from '@/config/markets';
import type { SuggestedOrderProduct } from '@/features/catalogue/types';
import type { Store } from '@/features/session/types';

import { routeTypeOf } from './marketTerms';
import { articleOf, articles, externalIdOf, unfiled } from './range';
import { sentences } from './words';

// What the maker knows of a store's buying.

/** Every so-manieth article, beginning elsewhere for each store. */
function everyNth(storeId: string, step: number) {
  const { owner, place } = ownerAndPlace(storeId);
  return articles.filter(({ key }, index) => key !== unfiled && (index + owner - 101 + place) % step === 0);
}

const noLongerSold = '999';

/** The newest store of the owner with three has bought nothing yet. */
function isNew(storeId: string) {
  const { owner, place } = ownerAndPlace(storeId);
  return owner === 202 && place === 2;
}

export function favouriteIdsOf(storeId: string): string[] {
  if (isNew(storeId)) return [];
  const soldOut = articleOf('cola-lime-2000').id;
  return [...new Set([soldOut, ...everyNth(storeId, 13).map(({ id }) => id), noLongerSold])];
}

export const returnableIdsOf = (storeId: string) => everyNth(storeId, 5).map(({ id }) => externalIdOf(id));

/** The first is sold out, and the last comes without a description. */
const novelties = ['crisps-barbecue-130', 'crisps-chili-130', 'chocolate-caramel-45', 'energy-tropical-250'].map(
  articleOf,
);

/** What is offered before the checkout: something for each route. */
export const suggestedSkusOf = (market: Market) => ({
  description: byLocale(market, sentences.tryThis),
  sku: novelties.map(({ id, category }, place) => ({
    id,
    routeTypeId: routeTypeOf(market, category),
    description: place < novelties.length - 1 ? byLocale(market, sentences.sellsNearby) : undefined,
  })),
});

/** The first is sold in fours, the second is sold out. */
const alwaysSuggested = ['nuts-cashew-180', 'cola-lime-2000'].map(articleOf);

/** One batch a day, for all stores that order and have bought before. Mexico's third route has none. */
export function suggestedOrderOf(world: World, { storeId, permissions: role }: Store): SuggestedOrderProduct[] {
  if (role === permissions.CE || isNew(storeId)) return [];
  const { market, deliveryRounds } = world;
  return [...new Set([...everyNth(storeId, 7), ...alwaysSuggested])]
    .filter(({ category }) => market !== 'Mexico' || routeTypeOf(market, category) !== '3')
    .map(({ id, category, perCase }, place) => ({
      batchId: dayjs().format('YYYYMMDD'),
      productId: externalIdOf(id),
      suggestedUnits: String(perCase > 1 ? 1 + (place % 3) : 6),
      displayRank: place + 1,
      NRouteType: routeTypeOf(market, category),
      CIDRoute: routeIdOf(storeId),
      DSchedStartTime: deliveryDay(deliveryRounds[0]),
      herosFlag: place % 2 === 0 ? 'Y' : 'N',
    }));
}
