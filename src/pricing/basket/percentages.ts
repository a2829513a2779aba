import { sumOf } from '@/pricing/amounts';

/** What percentages take off a line, by kind. A further kind that stands here is in every total. */
const percentageKinds = ['layered', 'layeredCombination', 'fixedDiscount', 'onlineFixedDiscount'] as const;

export type PercentageDiscounts = Record<(typeof percentageKinds)[number], number>;

export const percentagesOf = (discounts: PercentageDiscounts) => sumOf(percentageKinds, kind => discounts[kind]);
