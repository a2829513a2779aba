import type { PromotionKeys } from '@/pricing/basket/types';
import type { Id } from '@/pricing/products/types';

import type { ProductPromotion, PromotionRule } from './types';

/** The external ids of those promotions of a line that have applied. A tier of a layered promotion has its own benefit. */
export function GetPromotionKeysForOrder(
  promotions: Partial<ProductPromotion> | null | undefined,
  appliedIds: ReadonlySet<Id | null | undefined>,
  rules: readonly PromotionRule[] | null | undefined,
  tierIndex = 0,
): PromotionKeys {
  const keys: PromotionKeys = { externalIds: [], conditionsExternalId: [], benefits: [] };
  for (const [kind, { promoId }] of Object.entries(promotions ?? {})) {
    const rule = promoId != null && appliedIds.has(promoId) ? rules?.find(({ id }) => id === promoId) : undefined;
    if (!rule) continue;
    const isLayered = kind === 'layered' || kind === 'layeredCombination';
    keys.externalIds.push(rule.externalId);
    keys.conditionsExternalId.push(rule.conditionsExternalId);
    keys.benefits.push(rule.benefits?.[isLayered ? tierIndex : 0]?.benefitsexternalId);
  }
  return keys;
}
