export const targetTypes = {
  monthlyTarget: 'Monthly Target',
  productTarget: 'Product Target',
  layeredTarget: 'Product Target Layered',
  prerequisiteTarget: 'Product Target Prerequisite',
  noTarget: 'noTarget',
  MonthlyPrerequisiteTarget: 'Monthly Prerequisite Target',
  monthlyTargetLayered: 'Monthly Target Layered',
} as const;

/** Whether a level shows the points of its highest tier or the sum of its tiers. */
export const pointDisplayTypes = { cumulative: 'cumulative', individual: 'individual' } as const;

/** How far a store is with a level. */
export const TargetStatus = { NotStarted: 0, InProgress: 1, Achieved: 2 } as const;

export interface TargetTier {
  /** The spend that reaches the tier. */
  dollarTarget: number;
  pointsToAward: number;
}

/** The last tier's points: they include those of the tiers before it. */
export const getCumulativePoints = (tiers: readonly Pick<TargetTier, 'pointsToAward'>[] | null | undefined): number =>
  tiers?.at(-1)?.pointsToAward ?? 0;
