import type { Id } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';
import type { RootState } from '@/state/types';
import { onceForEach } from '@/utils/onceForEach';

type Lines = readonly { id: Id; quantity: number }[];

const linesOf = {
  product: state => state.productCart.productsData,
  deposit: state => state.productCart.depositData,
  return: state => state.productCart.productReturns,
  suggested: state => state.productCart.extraData.soWithQuantity,
  reward: state => state.rewardCart.rewardsData,
} satisfies Record<string, (state: RootState) => Lines | undefined>;

export type LineKind = keyof typeof linesOf;

/** One pass over the lines, however many cards ask. */
const quantitiesOf = onceForEach((lines: Lines) => new Map(lines.map(({ id, quantity }) => [String(id), quantity])));

/** How many a line holds; 0 without a line. A number and its text form are the same id. */
export function lineQuantity(state: RootState, id: Id, kind: LineKind = 'product'): number {
  const { waitingChange } = state.productCart;
  if (kind === 'product' && waitingChange?.quantity && String(waitingChange.id) === String(id)) {
    return waitingChange.quantity;
  }
  const lines = linesOf[kind](state);
  return (lines && quantitiesOf(lines).get(String(id))) ?? 0;
}

export const useLineQuantity = (id: Id, kind?: LineKind): number =>
  useAppSelector(state => lineQuantity(state, id, kind));
