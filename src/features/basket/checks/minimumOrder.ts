import type { ProductCartState } from '@/features/basket/types';
import type { RouteTypeCategory } from '@/features/catalogue/types';
import type { Store } from '@/features/session/types';
import { getMOAValue, WareHousesType } from '@/pricing/basket/warehouses';
import { roundOfNumberPrecisely } from '@/pricing/money';
import type { Id } from '@/pricing/products/types';

/** The smallest order of each warehouse. */
interface Minimums {
  internalValue: number;
  externalValue: number;
}

export const minimumsOfStore = (store: Partial<Store>): Minimums => ({
  internalValue: getMOAValue(store, WareHousesType.INTERNAL),
  externalValue: getMOAValue(store, WareHousesType.EXTERNAL),
});

/** Where the catalogue is browsed by route type, the basket's route decides. */
export function minimumsOfCategory(route: Id | null, categories: readonly RouteTypeCategory[]): Minimums {
  const category = route ? categories.find(({ routeTypeId }) => routeTypeId === route) : undefined;
  const amount = Number(category?.minimumOrderAmount) || 0;
  return { internalValue: amount, externalValue: amount };
}

/** The alert's title by name, and the amounts for its placeholders. */
export type MissedMinimum =
  | {
      title: 'Basket_Min_Order_Price' | 'Basket_Snacks_Min_Order_Price' | 'Basket_Beverage_Min_Order_Price';
      amounts: { price: number };
    }
  | { title: 'Basket_Alert_Split_Min_Order_Price'; amounts: { snacksPrice: number; beveragesPrice: number } };

interface Basket extends Pick<ProductCartState, 'summaryDataValues' | 'splitOrderDetails'> {
  /** Turkey's beverages, which come from the external warehouse. */
  isOfBeverages: boolean;
}

/** The minimum that refuses the basket, if one does. That of the delivery services holds over the warehouses'. */
export function missedMinimum(
  basket: Basket,
  { internalValue, externalValue }: Minimums,
  ofDelivery?: number,
): MissedMinimum | undefined {
  const { finalAmount, foodsFinalAmount, beveragesFinalAmount } = basket.summaryDataValues.basketSummary;
  const { isSplit, hasMoreThanBeverage } = basket.splitOrderDetails ?? {};
  const below = (
    total: number,
    price: number,
    title: Extract<MissedMinimum, { amounts: { price: number } }>['title'],
  ) =>
    // Sums of money carry a float's error, and a total equal to the minimum passes.
    roundOfNumberPrecisely(total) < price ? { title, amounts: { price } } : undefined;

  if (ofDelivery !== undefined) return below(finalAmount, ofDelivery, 'Basket_Min_Order_Price');

  if (isSplit && foodsFinalAmount > 0 && beveragesFinalAmount > 0) {
    const snacks = below(foodsFinalAmount, internalValue, 'Basket_Snacks_Min_Order_Price');
    const beverages = below(beveragesFinalAmount, externalValue, 'Basket_Beverage_Min_Order_Price');
    if (!snacks || !beverages) return snacks ?? beverages;
    return {
      title: 'Basket_Alert_Split_Min_Order_Price',
      amounts: { snacksPrice: internalValue, beveragesPrice: externalValue },
    };
  }
  if (!isSplit && hasMoreThanBeverage) return below(finalAmount, externalValue, 'Basket_Beverage_Min_Order_Price');

  const isExternal = basket.isOfBeverages && externalValue !== 0;
  return below(finalAmount, isExternal ? externalValue : internalValue, 'Basket_Min_Order_Price');
}
