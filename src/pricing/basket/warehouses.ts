import { marketOf, type SiteId } from '@/config/markets';
import { GetTotal } from '@/utils/decimals';

import type { CartDetails, CartItem, SplitOrderDetails, SplitRule, StoreSplitRule } from './types';

export const WareHousesType = {
  INTERNAL: 'Internal',
  EXTERNAL: 'External',
  INTERNAL_EXTERNAL: 'Internal,External',
} as const;

export const SplitType = {
  INTERNAL: 'Internal',
  EXTERNAL: 'External',
  INTERNAL_EXTERNAL: 'Internal,External',
  EXTERNAL_INTERNAL: 'External,Internal',
} as const;

export const ProductsType = {
  SNACKS: 'SNACK',
  BEVERAGES: 'BEVERAGE',
  SNACKS_BEVERAGES: 'SNACK,BEVERAGE',
  BEVERAGES_SNACKS: 'BEVERAGE,SNACK',
} as const;

type Text = string | null | undefined;

export const isBeverage = (categoryType: Text) => categoryType?.toUpperCase() === ProductsType.BEVERAGES;
const isSnack = (categoryType: Text) => categoryType?.toUpperCase() === ProductsType.SNACKS;

/** The order of a store with such a rule can go to either warehouse, or be divided. */
const isMixed = (rule: StoreSplitRule) =>
  rule?.type === SplitType.INTERNAL_EXTERNAL || rule?.type === SplitType.EXTERNAL_INTERNAL;

// The store's rule

interface WarehouseLocation {
  locationType: string;
  locationId: string;
}
type Locations = readonly WarehouseLocation[] | null | undefined;

const warehouseId = (location: Locations, type: string) =>
  location?.find(({ locationType }) => locationType === type)?.locationId;

/** A rule for the store's postal code comes first, then one for its warehouses, then a general one. */
export function generateSplitDecisionRule(
  rules: readonly SplitRule[] | null | undefined,
  { location, postalCode }: { location?: Locations; postalCode?: Text },
): SplitRule | undefined {
  return (
    rules?.find(rule => rule.postalCode === postalCode) ??
    getSplitRuleByWH(
      rules ?? [],
      warehouseId(location, WareHousesType.INTERNAL),
      warehouseId(location, WareHousesType.EXTERNAL),
    )
  );
}

function getSplitRuleByWH(rules: readonly SplitRule[], internalId: Text, externalId: Text): SplitRule | undefined {
  const isNone = (id: Text) => id === '' || id === null;
  const forWarehouses = rules.find(({ postalCode, internalWareHouseId, externalWareHouseId }) => {
    if (postalCode) return false;
    if (internalId && externalId) return internalWareHouseId === internalId && externalWareHouseId === externalId;
    if (internalId) return internalWareHouseId === internalId && isNone(externalWareHouseId);
    return externalWareHouseId === externalId && isNone(internalWareHouseId);
  });
  if (forWarehouses || !internalId) return forWarehouses;
  const external = externalId ? 'Y' : 'N';
  return rules.find(
    rule => rule.generalRule === 'Y' && rule.internalWareHouse === 'Y' && rule.externalWareHouse === external,
  );
}

// The basket

/** Divides the basket between the store's warehouses; free beverages count towards the external one. */
export function splitOrder(lines: CartItem[], rule: StoreSplitRule, freeBeverages: number): SplitOrderDetails {
  const whole = { foods: lines, beverages: null, isSplit: false, isExternal: false, hasMoreThanBeverage: false };
  if (!rule) return whole;

  const beverages = lines.filter(({ item }) => isBeverage(item?.categoryType));
  const foods = lines.filter(({ item }) => !isBeverage(item?.categoryType));
  const fromExternal = beverages.filter(({ item }) => item?.warehouse?.toLowerCase() === 'external');
  const units = beverages.length > 0 ? GetTotal(beverages, 'quantity') + freeBeverages : 0;
  const needed = rule.hasMoreThanBeverage;
  const externalBeveragesQuantityCount = GetTotal(fromExternal, 'quantity') || null;
  const isExternalRule = rule.type === SplitType.EXTERNAL;

  if (foods.length > 0 && beverages.length > 0 && rule.split === 'Y' && (!needed || units >= needed)) {
    return {
      foods,
      beverages,
      isSplit: true,
      isExternal: isExternalRule,
      externalBeveragesQuantityCount,
      hasMoreThanBeverage: false,
    };
  }
  // A rule whose threshold is null is met by any quantity, one without a threshold by none.
  const hasMoreThanBeverage = needed !== undefined && units >= (needed ?? 0) && foods.length === 0;
  return {
    ...whole,
    isExternal: isExternalRule || (hasMoreThanBeverage && isMixed(rule)),
    externalBeveragesQuantityCount,
    hasMoreThanBeverage,
  };
}

type SplitBasket = { productsData: CartItem[]; splitOrderDetails?: SplitOrderDetails | null };

/** The lines of each order that a basket becomes. In a split one the beverages come last. */
export const linesByOrder = ({ productsData, splitOrderDetails }: SplitBasket): CartItem[][] =>
  splitOrderDetails?.beverages ? [splitOrderDetails.foods, splitOrderDetails.beverages] : [productsData];

/** The value of a line at the warehouse that delivers it. */
export function getProductPrice<Value>(
  cartDetails: CartDetails | null | undefined,
  internal: Value,
  external: Value,
  categoryType: Text,
  rule: StoreSplitRule,
): Value {
  if (rule?.type === SplitType.EXTERNAL) return external;
  const { isSplit, isExternal } = cartDetails?.splitOrderDetails ?? {};
  return isMixed(rule) && (isSplit || isExternal) && isBeverage(categoryType) ? external : internal;
}

/** The warehouse of an order, where the caller asks for the internal or the external one. */
export function getOrderWareHouseType(
  cartDetails: CartDetails | null | undefined,
  asked: string,
  rule: StoreSplitRule,
): 'Internal' | 'External' {
  const isExternal =
    rule?.type === SplitType.EXTERNAL ||
    (isMixed(rule) &&
      (asked === WareHousesType.EXTERNAL ||
        (asked === WareHousesType.INTERNAL && Boolean(cartDetails?.splitOrderDetails?.isExternal))));
  return isExternal ? WareHousesType.EXTERNAL : WareHousesType.INTERNAL;
}

/** Turkey has no split rules: its beverages come from the external warehouse. */
export const checkWareHouseCondition = (categoryType: Text, siteId: SiteId) =>
  marketOf(siteId) === 'Turkey' && isBeverage(categoryType);

export function IsExternalOrder(
  cartDetails: CartDetails | null | undefined,
  asked: string,
  rule: StoreSplitRule,
  siteId: SiteId,
): boolean {
  if (marketOf(siteId) === 'Spain') return getOrderWareHouseType(cartDetails, asked, rule) === WareHousesType.EXTERNAL;
  return checkWareHouseCondition(cartDetails?.cartType, siteId);
}

/** Whether free goods are worth their eco tax too: the internal warehouse has it in its prices. */
export function CheckIfIncludeEcoTax(
  rule: StoreSplitRule,
  splitOrderDetails: SplitOrderDetails | null | undefined,
  categoryType: Text,
): boolean {
  if (!isMixed(rule)) return rule?.type === SplitType.INTERNAL;
  const { isSplit, isExternal } = splitOrderDetails ?? {};
  return (!isSplit && !isExternal) || (Boolean(isSplit) && isSnack(categoryType));
}

// The store's warehouses

const joinedTypes = (location: Locations) => (location ?? []).map(({ locationType }) => locationType).join(',');

export function getWarehouse(location: Locations): string {
  switch (joinedTypes(location)) {
    case 'External':
      return WareHousesType.EXTERNAL;
    case 'Internal,External':
    case 'External,Internal':
      return WareHousesType.INTERNAL_EXTERNAL;
    default:
      return WareHousesType.INTERNAL;
  }
}

export const HasOnlyInternalWarehouse = (location: Locations) => joinedTypes(location).toLowerCase() === 'internal';

export const CheckIsExternalRequest = (location: Locations, isExternal: boolean | undefined) =>
  isExternal && !HasOnlyInternalWarehouse(location);

type MinimumAmount = string | number | null | undefined;

/** The smallest order of a warehouse, in whole units of money. */
export function getMOAValue(
  store: { internalMOA?: MinimumAmount; externalMOA?: MinimumAmount } | null | undefined,
  warehouse: string,
): number {
  const amounts = new Map<string, MinimumAmount>([
    [WareHousesType.INTERNAL, store?.internalMOA],
    [WareHousesType.EXTERNAL, store?.externalMOA],
  ]);
  return Number.parseInt(String(amounts.get(warehouse)), 10) || 0;
}

interface OrderWithLines<Line> {
  orderId: string | undefined;
  products: readonly Line[] | null | undefined;
}

interface DividedLines<Line> {
  productsData: readonly Line[];
  splitOrderDetails?: { foods: readonly Line[]; beverages?: readonly Line[] | null; isSplit: boolean } | null;
}

/** Which lines went into which order. Ids come as texts, separated by commas. */
export function getOrderIdWithData<Line>(
  rule: StoreSplitRule,
  basket: DividedLines<Line>,
  internalIds: string,
  externalIds: string,
): OrderWithLines<Line>[] {
  const { productsData, splitOrderDetails } = basket;
  if (!rule) return [{ orderId: internalIds, products: productsData }];
  const { foods, beverages, isSplit } = splitOrderDetails ?? {};
  if (!isSplit) return [{ orderId: internalIds || externalIds, products: foods }];

  const internal = internalIds ? internalIds.split(',') : [];
  const external = externalIds ? externalIds.split(',') : [];
  const pair = [internal, external].find(ids => ids.length === 2) ?? [internal[0], external[0]];
  return [
    { orderId: pair[0], products: foods },
    { orderId: pair[1], products: beverages },
  ];
}
