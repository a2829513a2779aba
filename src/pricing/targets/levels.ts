/*
 * Cuts a flat tier table into groups of consecutive tiers and turns each group into a level with a
 * state, a message and a dollar range. The state depends on how many tiers were reached, the
 * message on that state and on filledOrEmpty. The finished list can then go to
 * getCurrentLevelTier, which reads only the states to choose the level to show.
 */
import { pointDisplayTypes, TargetStatus, type TargetTier } from '@/config/codes/targetTypes';
import { parseBoldMessageTemplateUtil } from '@/utils/boldMessages';

import { amountPlaceholder, filledOrEmpty } from './messages';
import { getTotalPoints } from './tiers';
import type { TargetLevel } from './types';

/**
 * Fractions are cut off before comparing. An empty list would give -Infinity, but the loop below
 * never passes an empty group.
 */
const highest = (tiers: readonly TargetTier[], field: keyof TargetTier) =>
  Math.max(...tiers.map(tier => Math.trunc(tier[field])));

/** Only whole groups of tiers count: a shorter last level stays in progress. */
function statusOf(level: number, tierAchieved: number | null | undefined, tiersPerLevel: number): TargetLevel['type'] {
  // Null is not the same as 0: with 0 tiers reached, level 1 is already in progress.
  if (tierAchieved == null) return TargetStatus.NotStarted;
  // With 3 tiers to a level, 4 reached give floor(4 / 3) = 1, so level 1 is achieved, level 2 in
  // progress and level 3 not started.
  const achieved = Math.floor(tierAchieved / tiersPerLevel);
  if (level <= achieved) return TargetStatus.Achieved;
  return level === achieved + 1 ? TargetStatus.InProgress : TargetStatus.NotStarted;
}

export function getTargetLevels(
  tierTable: readonly TargetTier[] | null | undefined,
  tierAchieved: number | null | undefined,
  levelTemplate: string | undefined,
  achievedTemplate: string | undefined,
  currencyFormat: (amount: number) => string,
  pointFormat: (points: number) => string,
  withTextTags = true,
  tiersPerLevel = 3,
  pointDisplay: string | null = pointDisplayTypes.individual,
): TargetLevel[] {
  const tiers = tierTable ?? [];
  const isCumulative = pointDisplay?.toLowerCase() === pointDisplayTypes.cumulative;
  const levels: TargetLevel[] = [];
  for (let first = 0; first < tiers.length; first += tiersPerLevel) {
    const steps = tiers.slice(first, first + tiersPerLevel);
    const level = levels.length + 1;
    const type = statusOf(level, tierAchieved, tiersPerLevel);
    const maxDollarTarget = highest(steps, 'dollarTarget');
    // Awards of 10, 20 and 50 make 50 in a cumulative display and 80 in any other.
    const totalPointCanBeEarned = isCumulative ? highest(steps, 'pointsToAward') : getTotalPoints(steps);
    const points = pointFormat(totalPointCanBeEarned);
    const text =
      type === TargetStatus.Achieved && withTextTags
        ? filledOrEmpty(achievedTemplate, { '{points}': points, '{level}': level })
        : filledOrEmpty(levelTemplate, {
            '{level}': level,
            [amountPlaceholder('target')]: currencyFormat(maxDollarTarget),
            '{points}': points,
          });
    // The new level is built before it is pushed, so levels.at(-1) is still the previous one,
    // whose maximum becomes this minimum.
    levels.push({
      type,
      text,
      textTags: withTextTags ? parseBoldMessageTemplateUtil(text, false) : [],
      steps,
      maxDollarTarget,
      totalPointCanBeEarned,
      minDollarTarget: levels.at(-1)?.maxDollarTarget ?? 0,
      level,
    });
  }
  return levels;
}

const getIsAllLevelsAchieved = (levels: readonly TargetLevel[]) =>
  levels.length > 0 && levels.every(({ type }) => type === TargetStatus.Achieved);

/**
 * With nothing in progress, the last level stands if all are achieved, otherwise the first. An
 * empty list gives undefined.
 */
export const getCurrentLevelTier = (levels: readonly TargetLevel[]): TargetLevel | undefined =>
  levels.find(({ type }) => type === TargetStatus.InProgress) ?? levels.at(getIsAllLevelsAchieved(levels) ? -1 : 0);
