/*
 * Turns shops that have no account yet into stores of a user, either all at once with a new user
 * or one by one for an existing user. Both ways give each shop unused credit and take it off the
 * world's newcomers. Newcomers and stores are matched by identity, so callers must pass the very
 * objects the world holds, not copies.
 */
import { unusedCredit } from '@sandbox/world/stores/credits';
import type { World } from '@sandbox/world/world';

import { JiraStatus } from '@/config/constants/account';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId } from '@/config/markets';
import type { Store } from '@/features/session/types';

import type { Newcomer, User } from './users';

const welcomePoints = 500;

/** Makes a newcomer a user, with all that the back ends keep for their shops. */
export function enrol(world: World, user: User, newcomer: Newcomer): void {
  const siteId = CountrySiteId[world.market];
  const [{ storeId: externalId, taxId = '', newCustomerWelcomeSegmentFlag }] = newcomer.stores;
  const hasSegment = world.featureFlags['Config.NewCustomerWelcomeSegmentEnabled'] === 'true';
  // Nothing is given only when the segment is on and the first shop is not flagged. That one flag
  // decides for all branches.
  const points = hasSegment && !newCustomerWelcomeSegmentFlag ? 0 : welcomePoints;
  const contact = newcomer.stores.map(store => ({ ...store, points, welcomePointsEarned: points }));

  Object.assign(user.customer, { contact, externalId, showOnBoardingScreen: true });
  if (useFeatureFlags(siteId).registration_JiraValidation) user.enrolment[taxId] = JiraStatus.In_Progress;
  for (const { storeId } of contact) world.credits.set(storeId, unusedCredit(world.market));
  world.users.push(user);
  world.newcomers = world.newcomers.filter(other => other !== newcomer);
}

/** Moves one shop of a newcomer to a user's stores. */
export function takeOver(world: World, user: User, store: Store): void {
  user.customer.contact.push({ ...store, default: false });
  world.credits.set(store.storeId, unusedCredit(world.market));
  // A newcomer left without shops is dropped. Otherwise a new record replaces the old one, and its
  // first remaining shop becomes the default.
  world.newcomers = world.newcomers.flatMap(newcomer => {
    if (!newcomer.stores.includes(store)) return newcomer;
    const [first, ...others] = newcomer.stores.filter(other => other !== store);
    return first ? { ...newcomer, stores: [{ ...first, default: true }, ...others] } : [];
  });
}
