import type { Id } from '@/pricing/products/types';
import { sortByRank } from '@/utils/lists';
import type { ValueOf } from '@/utils/values';

const SuggestedOrderActions = {
  OutOfStock: 'oos',
  PurchaseWithModification: 'purchase',
  PurchaseWithoutModification: 'purchase1',
  NotInMasterData: 'unauthorized',
  NonSuggestedItem: 'add',
  ViewedAndIgnoredItem: 'delete',
} as const;

type ActionName = ValueOf<typeof SuggestedOrderActions>;

/** What a store did about one product. */
export interface WriteBackAction {
  /** Of the order. */
  id: string;
  productId?: Id | null;
  qty?: string;
  actionName: ActionName;
}

type Rank = number | null | undefined;

export interface Suggestion {
  productId: Id;
  suggestedUnits?: string | number;
  displayRank?: Rank;
}

interface Line {
  item?: { externalId?: Id | null } | null;
  quantity?: number;
  displayRank?: Rank;
}

type Catalogue = readonly { externalId?: Id | null; outStock?: boolean | null }[];

const getAction = (
  actionName: ActionName,
  productId: Id | null | undefined,
  qty: string | number | undefined,
  displayRank: Rank,
) => ({
  actionName,
  productId,
  qty: qty?.toString(),
  displayRank,
});

const ofLine = (actionName: ActionName, { item, quantity, displayRank }: Line) =>
  getAction(actionName, item?.externalId, quantity, displayRank);

/** A product that is marked neither in nor out of stock is known, and nothing more. */
function comparedWith(suggestions: readonly Suggestion[], lines: readonly Line[], catalogue: Catalogue) {
  const idsOf = (products: Catalogue) => new Set(products.map(({ externalId }) => externalId));
  const among = (ids: ReturnType<typeof idsOf>) => suggestions.filter(({ productId }) => ids.has(productId));
  const known = idsOf(catalogue);
  const soldOut = among(idsOf(catalogue.filter(({ outStock }) => outStock === true)));
  const inStock = among(idsOf(catalogue.filter(({ outStock }) => outStock === false)));
  const firstOf = new Map<unknown, Suggestion>([...inStock].reverse().map(each => [each.productId, each]));
  const ordered = new Set(lines.map(({ item }) => item?.externalId));

  function kindOf({ item, quantity }: Line): ActionName {
    const suggestion = firstOf.get(item?.externalId);
    if (!suggestion) return SuggestedOrderActions.NonSuggestedItem;
    return Number(suggestion.suggestedUnits) === quantity
      ? SuggestedOrderActions.PurchaseWithoutModification
      : SuggestedOrderActions.PurchaseWithModification;
  }

  return sortByRank([
    ...soldOut.map(each => getAction(SuggestedOrderActions.OutOfStock, each.productId, 0, each.displayRank)),
    ...suggestions
      .filter(({ productId }) => !known.has(productId))
      .map(each => getAction(SuggestedOrderActions.NotInMasterData, each.productId, 0, each.displayRank)),
    ...lines.map(line => ofLine(kindOf(line), line)),
    ...inStock
      .filter(({ productId }) => !ordered.has(productId))
      .map(each =>
        getAction(SuggestedOrderActions.ViewedAndIgnoredItem, each.productId, each.suggestedUnits, each.displayRank),
      ),
  ]);
}

/** What one order did with the suggested order. An order without a line of it only added products. */
export function prepareActions(
  catalogue: Catalogue | null | undefined,
  orderLines: readonly Line[] | null | undefined,
  suggestions: readonly Suggestion[] | null | undefined,
  orderId: string | undefined,
  hasSuggestedLines: boolean,
): WriteBackAction[] {
  const lines = orderLines ?? [];
  const actions = hasSuggestedLines
    ? comparedWith(suggestions ?? [], lines, catalogue ?? [])
    : lines.map(line => ofLine(SuggestedOrderActions.NonSuggestedItem, line));
  return actions.map(({ productId, qty, actionName }) => ({ id: orderId || '0', productId, qty, actionName }));
}
