/*
 * Holds what differs between markets in prices, taxes, pack names and delivery routes, in one
 * table that the functions below read. Prices are thought of in euros: `inMoney` turns them into a
 * market's money on its price step, and `roundSum` into a rounder sum for texts. `routeOf` leads
 * from a product's category to the route that brings it, with a single route for markets that list
 * none.
 */
import type { Text } from '@sandbox/world/languages';

import type { Market } from '@/config/markets';
import { ProductsType } from '@/pricing/basket/warehouses';
import { TaxType } from '@/pricing/products/taxes';
import type { TaxEntry } from '@/pricing/products/types';
import { convertToFixed } from '@/utils/decimals';

import { type Article, type CategoryName, categories } from './range';
import { groupNames } from './words';

/** Products that come with the same van. */
export interface Route {
  id: string;
  name: Text;
  picture: string;
  categories: readonly CategoryName[];
  /** No visit is planned yet. */
  isUnplanned?: boolean;
}

interface MarketTerms {
  /** What goods for one euro cost here, and the step that prices go in. */
  euro: number;
  step: number;
  /** The main tax in percent. */
  tax: number;
  otherTaxes?: (article: Article) => TaxEntry[];
  /** What packs are called, from small to large. Elsewhere their amounts name them. */
  sizes?: readonly string[];
  routes?: readonly [Route, ...Route[]];
  /** Beside what is sold out everywhere. */
  soldOut?: readonly string[];
  /** Racks and crates are lent against a deposit. */
  hasDeposits?: boolean;
}

const percent = (type: string, value: number): TaxEntry => ({ type, value, valueType: '%' });
const flat = (type: string, value: number): TaxEntry => ({ type, value: convertToFixed(value, 2), valueType: 'Flat' });

/**
 * Worked out in the market's own money, not through `euro`. Six sugared bottles of 500 ml at 0.5
 * per litre give 0.5 × 500 × 6 / 1000 = 1.5.
 */
const sugarTax = ({ isSugared, amount, pieces }: Article, perLitre: number) =>
  isSugared ? [flat(TaxType.SUGAR, (perLitre * amount * pieces) / 1000)] : [];

const isBeverage = ({ category }: Article) => categories[category].type === ProductsType.BEVERAGES;

/**
 * Has no `id`, because the number differs: 2 in Chile, 3 in Mexico.
 */
const beverages = {
  name: groupNames.beverages,
  picture: 'route-drinks',
  categories: ['fizzy', 'still'],
  isUnplanned: true,
} as const;

const terms: Readonly<Record<Market, MarketTerms>> = {
  Argentina: { euro: 1300, step: 10, tax: 21 },
  Brazil: {
    euro: 5,
    step: 0.01,
    tax: 5,
    otherTaxes: () => [percent(TaxType.ICMS, 12)],
    sizes: ['Pra Mim', 'Pra Gente', 'Pra Galera', 'Pra Galera'],
  },
  Chile: {
    euro: 950,
    step: 10,
    tax: 19,
    routes: [
      { id: '1', name: groupNames.snacks, picture: 'route-salty', categories: ['salty', 'sweets'] },
      { id: '2', ...beverages },
    ],
    // Every pack of 280 g.
    soldOut: ['cheese', 'chili', 'lime', 'salsa'].map(flavour => `tortilla-${flavour}-280`),
  },
  Colombia: { euro: 3200, step: 50, tax: 19, sizes: ['Pequeño', 'Mediano', 'Grande', 'Extra Grande'] },
  DominicanRepublic: { euro: 55, step: 0.5, tax: 18 },
  Mexico: {
    euro: 20,
    step: 0.1,
    tax: 16,
    // Only beverages without sugar are exempt; a snack pays whether it is sugared or not.
    otherTaxes: article => (isBeverage(article) && !article.isSugared ? [] : [percent(TaxType.IEPS, 8)]),
    routes: [
      { id: '1', name: groupNames.salty, picture: 'route-salty', categories: ['salty'] },
      { id: '2', name: groupNames.sweets, picture: 'route-sweets', categories: ['sweets'] },
      { id: '3', ...beverages },
    ],
  },
  MexicoWholesaler: { euro: 18, step: 0.1, tax: 16 },
  NewZealand: { euro: 2, step: 0.01, tax: 15 },
  Poland: { euro: 4.1, step: 0.01, tax: 23, otherTaxes: article => sugarTax(article, 0.5) },
  Portugal: { euro: 0.95, step: 0.01, tax: 23 },
  Romania: { euro: 4.6, step: 0.01, tax: 19 },
  Russia: { euro: 85, step: 0.1, tax: 20 },
  Spain: {
    euro: 1,
    step: 0.01,
    tax: 10,
    // For six sugared bottles of 500 ml the flat taxes are 0.06 for the pieces and 0.09 for the
    // sugar.
    otherTaxes: article => [
      percent(TaxType.RE, 1.4),
      ...(isBeverage(article) ? [flat(TaxType.ECO, 0.01 * article.pieces)] : []),
      ...sugarTax(article, 0.03),
    ],
    sizes: ['Formato pequeño', 'Formato mediano', 'Formato grande', 'Formato bar'],
    hasDeposits: true,
  },
  Thailand: { euro: 26, step: 0.25, tax: 7 },
  Turkey: { euro: 36, step: 0.25, tax: 10, hasDeposits: true },
};

export const marketTerms = (market: Market) => terms[market];

/** A price in the market's own money. */
export function inMoney(market: Market, euros: number): number {
  // Rounds to the nearest step: 1.23 euros in Thailand are 31.98, or 127.92 steps of 0.25, so the
  // price is 32. The last rounding removes the stray digits that multiplying by a step like 0.1
  // can leave.
  const { euro, step } = terms[market];
  return convertToFixed(Math.round((euros * euro) / step) * step, 2);
}

/** The same with two figures, as an amount that people are told. */
export const roundSum = (market: Market, euros: number) => Number((euros * terms[market].euro).toPrecision(2));

const onlyRoute: Route = {
  id: '1',
  name: groupNames.everything,
  picture: 'banner-new-products',
  categories: ['salty', 'sweets', 'fizzy', 'still'],
};

export const routesOf = (market: Market): readonly [Route, ...Route[]] => terms[market].routes ?? [onlyRoute];

export function routeOf(market: Market, category: CategoryName): Route {
  const routes = routesOf(market);
  // A category that no route names travels with the first route; the type of `routesOf` guarantees
  // that there is one.
  return routes.find(route => route.categories.includes(category)) ?? routes[0];
}

/**
 * `fizzy` gives 3 in Mexico, 2 in Chile and 1 elsewhere. `suggestedOrderOf` leaves out Mexico's
 * route by the literal 3, so renumbering routes would break it.
 */
export const routeTypeOf = (market: Market, category: CategoryName) => routeOf(market, category).id;
