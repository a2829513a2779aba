/*
 * Holds fixed records for a suggested order, returnable products and route types.
 */
import type { RouteTypeCategory, SuggestedOrderProduct } from './types';

// What loaders answer in a demonstration without a back end, when they are asked with `API.IgnoreAPI`.

export const sampleSuggestedOrder: SuggestedOrderProduct[] = [
  { batchId: 'sample', productId: '300001', suggestedUnits: 4, displayRank: 1 },
  { batchId: 'sample', productId: '300002', suggestedUnits: 2, displayRank: 2 },
];

/**
 * `getProductReturnsAction` hands out this very array, typed as readonly, so a change made to it
 * would show in later answers.
 */
export const sampleReturnableIds = ['300001', '300002', '300003', '300004', '300005', '300006', '300007', '300008'];

export const sampleRouteTypes: RouteTypeCategory[] = [
  { en: 'Snacks', es: 'Botanas' },
  { en: 'Biscuits', es: 'Galletas' },
  { en: 'Drinks', es: 'Bebidas' },
].map(({ en, es }, index) => {
  // Both Spanish keys share one text, and `title` and `shortTitle` are the same object. Ids count
  // from 1: 'Snacks' gets '1'.
  const title = { en, es, es_MX: es };
  const image = `https://example.com/route-${index + 1}.png`;
  return { siteId: '21', routeTypeId: String(index + 1), nextVisitDate: '2030-01-15', image, title, shortTitle: title };
});
