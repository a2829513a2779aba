/*
 * Gives each store its set of challenges and keeps it in the world, so progress such as a credited
 * must-have survives between calls. What a store gets depends on its owner's number and its place
 * among that owner's stores. Owner 303 has none, and the first two stores of owner 202 are special
 * cases.
 */
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';

import type { DisplayTarget, FirstPositionVisit } from '@/features/activities/types';

import { seedDisplays } from './displays';
import { type MustHave, seedMustHaves } from './mustHaves';

export interface StoreChallenges {
  mustHaves: MustHave[];
  displays: DisplayTarget[];
  /** None where the store has no first-position challenge. */
  visits: FirstPositionVisit[];
}

export const hasChallenges = (storeId: string) => ownerAndPlace(storeId).owner !== 303;

/**
 * Points rise by 10 with each place, and only 'yes' is awarded them: 'yes', 'no', 'yes' offers 20,
 * 30, 40 and awards 20, 0, 40.
 */
const visitsOf = (...statuses: string[]) =>
  statuses.map((status, place) => {
    const pointAvailable = 20 + place * 10;
    return { status, pointAvailable, pointAwarded: status === 'yes' ? pointAvailable : 0 };
  });

function seed({ market }: World, storeId: string): StoreChallenges {
  if (!hasChallenges(storeId)) return { mustHaves: [], displays: [], visits: [] };
  const { owner, place } = ownerAndPlace(storeId);
  const isAhead = owner === 202 && place === 0;
  const mustHaves = seedMustHaves(isAhead);
  // This store has must-haves alone, which gives a case with empty displays and visits.
  if (owner === 202 && place === 1) return { mustHaves, displays: [], visits: [] };
  return {
    mustHaves,
    displays: seedDisplays(market, isAhead),
    visits: isAhead ? visitsOf('yes', 'no', 'yes') : visitsOf('yes', 'missed', 'pending', 'pending'),
  };
}

/** Seeded when a store is first asked about. */
export function challengesOf(world: World, storeId: string): StoreChallenges {
  const challenges = world.challenges.get(storeId) ?? seed(world, storeId);
  world.challenges.set(storeId, challenges);
  return challenges;
}
