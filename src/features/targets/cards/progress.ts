/*
 * Gives a target and its prerequisite one common shape of amounts, and reads the stage of progress
 * from it.
 */
import type { PrerequisiteTarget } from '@/features/targets/types';
import type { Texts } from '@/pricing/products/types';

export interface Progress {
  dollarTarget: number;
  dollarSpend: number;
}

/** A prerequisite comes without a spend until something is bought. */
export const getPrerequisiteTargets = (sent?: PrerequisiteTarget | null): Progress & { category: Texts } => ({
  dollarTarget: sent?.dollarTarget ?? 0,
  dollarSpend: sent?.dollarSpend ?? 0,
  category: sent?.category ?? {},
});

/**
 * Capped at the target, so 12 spent of 10 counts as 10.
 */
export const boughtOf = ({ dollarSpend, dollarTarget }: Progress) => Math.min(dollarSpend, dollarTarget);

export function stageOf({ dollarSpend, dollarTarget }: Progress): 'notBegun' | 'underWay' | 'reached' {
  // Checked first, so a spend of 0 against a target of 0 is not begun instead of reached.
  if (dollarSpend === 0) return 'notBegun';
  return dollarSpend >= dollarTarget ? 'reached' : 'underWay';
}
