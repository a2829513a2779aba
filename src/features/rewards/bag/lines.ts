import type { FormattedReward, RewardCartLine } from '@/features/rewards/types';
import { sumOf } from '@/pricing/amounts';
import { isBonusReward } from '@/pricing/loyalty/formattedReward';
import type { Id } from '@/pricing/products/types';

export interface LineChange {
  /** Matched strictly: 7 is not "7". */
  id: Id;
  /** For a new line; one that stands keeps its own. */
  item?: FormattedReward | null;
  /** 0 removes the line. */
  quantity?: number;
  /** A line that stands grows by one, whatever the quantity. */
  isAdd?: boolean;
}

/** Who leaves a field as it was changes nothing. An order whose answer was lost is found by the bag's last change. */
export const isHeldAlready = (lines: readonly RewardCartLine[], { id, quantity, isAdd }: LineChange) =>
  !isAdd && lines.some(line => line.id === id && line.quantity === quantity);

const counted = (rewardsData: RewardCartLine[]) => ({
  rewardsData,
  rewardsCount: sumOf(rewardsData, line => line.quantity),
});

export function handleCart(lines: RewardCartLine[], { id, item = null, quantity = 0, isAdd = false }: LineChange) {
  const standing = lines.find(line => line.id === id);
  if (!standing) return counted(quantity > 0 ? [...lines, { id, item, quantity }] : lines);
  const changed = { ...standing, quantity: isAdd ? standing.quantity + 1 : quantity };
  return counted(lines.map(line => (line === standing ? changed : line)).filter(line => line.quantity > 0));
}

/** Keeps the lines whose reward is still in stock, each with that reward as it is now. */
export function handleInStockRewards(
  lines: readonly RewardCartLine[],
  catalogue: readonly FormattedReward[],
  isBonusUnknown = false,
) {
  // Reversed, so that the first of two rewards with one id stays.
  const rewards = new Map(catalogue.map(reward => [reward.id, reward] as const).reverse());
  return counted(
    lines.flatMap(line => {
      if (isBonusUnknown && isBonusReward(line.item)) return line;
      const item = line.item && rewards.get(line.item.id);
      return item?.inStock ? { ...line, item } : [];
    }),
  );
}
