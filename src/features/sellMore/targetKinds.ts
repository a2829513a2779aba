/** What a display target's `mustHaveTargetType` may be. */
export const racksTypes = {
  snacksRacksWithMinThreshold: 'Snacks Racks With Min Threshold',
  snacksRacksWithoutMinThreshold: 'Snacks Racks Without Min Threshold',
  beverageRacksWithMinThreshold: 'Beverage Racks With Min Threshold',
  beverageRacksWithoutMinThreshold: 'Beverage Racks Without Min Threshold',
  beverageCoolersWithMinThreshold: 'With Minimum Threshold, Without Cooler Efficiency',
  beverageCoolersWithoutMinThreshold: 'Without Minimum Threshold, Without Cooler Efficiency',
  beverageCoolersEfficiencyWithMinThreshold: 'With Minimum Threshold, With Cooler Efficiency',
  beverageCoolersEfficiencyWithoutMinThreshold: 'Without Minimum Threshold, With Cooler Efficiency',
  coolerShelfParticipation: 'Cooler Shelf Participation',
  coolerEfficiencyWithoutAvaiability: 'Cooler Efficiency Without Availability',
} as const;

/**
 * The values stay literal types because of the const assertion, so code can compare a status with
 * one of these and have the compiler reject any other word.
 */
export const targetGoalStatus = { notStarted: 'not_started', inProgress: 'in_progress', achieved: 'achieved' } as const;

/**
 * Three groups cover eight of the ten types in racksTypes; the other two belong to none.
 */
export type DisplayGroup = 'snackRacks' | 'beverageRacks' | 'coolers';

/**
 * The key type admits undefined so that a target without a type can be looked up directly, which
 * yields undefined. Matching is by the exact text, case and commas included.
 */
const groups = new Map<string | undefined, DisplayGroup>([
  [racksTypes.snacksRacksWithMinThreshold, 'snackRacks'],
  [racksTypes.snacksRacksWithoutMinThreshold, 'snackRacks'],
  [racksTypes.beverageRacksWithMinThreshold, 'beverageRacks'],
  [racksTypes.beverageRacksWithoutMinThreshold, 'beverageRacks'],
  [racksTypes.beverageCoolersWithMinThreshold, 'coolers'],
  [racksTypes.beverageCoolersWithoutMinThreshold, 'coolers'],
  [racksTypes.beverageCoolersEfficiencyWithMinThreshold, 'coolers'],
  [racksTypes.beverageCoolersEfficiencyWithoutMinThreshold, 'coolers'],
]);

/** What a target counts; nothing for those that count shelves or money. */
export const displayGroupOf = (type: string | undefined) => groups.get(type);

/**
 * True for the four cooler types, with or without efficiency, and false for shelf participation,
 * which is in no group.
 */
export const getIsCoolerType = (type: string | undefined) => displayGroupOf(type) === 'coolers';

/**
 * These two types are also coolers, so getIsCoolerType is true for them as well. Code that treats
 * efficiency apart has to ask this question first.
 */
export const getIsCoolerEfficiencyType = (type: string | undefined) =>
  type === racksTypes.beverageCoolersEfficiencyWithMinThreshold ||
  type === racksTypes.beverageCoolersEfficiencyWithoutMinThreshold;

/**
 * Needs its own test, because displayGroupOf gives undefined here just as it does for an unknown
 * type.
 */
export const getIsCoolerShelvesType = (type: string | undefined) => type === racksTypes.coolerShelfParticipation;

/** Its amounts are money, and it has no screen of its own. */
export const isMoneyTarget = (type: string | undefined) => type === racksTypes.coolerEfficiencyWithoutAvaiability;
