/*
 * Works out how far a store is with its sales targets, pays the points it has earned and shapes
 * the targets for the app. The plans stay fixed; what changes is a StoreTarget for each, created
 * on first use and kept in the world's targets map. Progress is not stored: it is summed anew from
 * the plan's start and the counted order lines each time. Only the number of paid tiers is
 * remembered, and that keeps a tier from being paid twice. Run creditTargets after orders change,
 * because salesTargetOf reports points but pays none.
 */
import { roundSum } from '@sandbox/world/catalogue/marketTerms';
import { articles } from '@sandbox/world/catalogue/range';
import { kindNames } from '@sandbox/world/catalogue/words';
import { picture } from '@sandbox/world/content/picture';
import { inDays } from '@sandbox/world/inDays';
import { byLocale, written } from '@sandbox/world/languages';
import { inCents, isCancelled } from '@sandbox/world/orders/orderRecords';
import { ordersOf } from '@sandbox/world/orders/orders';
import { type Change, changePoints, targetReward } from '@sandbox/world/points/points';
import { ownerAndPlace } from '@sandbox/world/stores/stores';
import type { World } from '@sandbox/world/world';

import type { Market } from '@/config/markets';
import type { OrderLine } from '@/features/orders/types';
import type { Store } from '@/features/session/types';
import type { SalesTarget, TargetImage } from '@/features/targets/types';
import { sumOf } from '@/pricing/amounts';

import { type Goal, type Plan, plansByOwner } from './plans';
import { targetTexts as texts } from './texts';

/**
 * The plan is shared between stores and worlds, so the two numbers beside it are the only place
 * for a store's own progress.
 */
export interface StoreTarget {
  plan: Plan;
  /** How many orders the store had placed when it joined; none before that. */
  countsFrom?: number;
  /** How many of its tiers are paid; a target without tiers has one. */
  credited: number;
}

/**
 * With 'two products' only the first two articles of the kind are left. This holds for the spend
 * as well as for the list that is sent, since whole plans are passed in here as goals.
 */
const articlesOf = ({ kind, oddity }: Pick<Plan, 'kind' | 'oddity'>) =>
  articles.filter(article => article.kind === kind).slice(0, oddity === 'two products' ? 2 : undefined);

const idsOf = (goal: Goal) => articlesOf(goal).map(({ id }) => id);

/**
 * A plan without tiers becomes a single one: nuts gives one tier of 20 euros and 153 points. The
 * rest of the code can then treat all plans alike.
 */
const tiersOf = (market: Market, { tiers, euros = 0, points = 0 }: Plan) =>
  (tiers ?? [[euros, points]]).map(([amount, pointsToAward]) => ({
    dollarTarget: roundSum(market, amount),
    pointsToAward,
  }));

function spendOf(market: Market, goal: Goal, lines: readonly OrderLine[]): number {
  const ids = new Set(idsOf(goal));
  // A goal without a kind counts every line. Line ids are made text to match the article ids in
  // the set.
  const counted = lines.filter(({ id }) => !goal.kind || ids.has(String(id)));
  // The start goes through roundSum just as the tiers do, so that spend and goal can be compared
  // in the market's money. A line without a final price adds nothing.
  return inCents(roundSum(market, goal.start ?? 0) + sumOf(counted, ({ finalPrice }) => Number(finalPrice ?? 0)));
}

function standingOf(market: Market, plan: Plan, lines: readonly OrderLine[]) {
  const { prerequisite } = plan;
  const spend = spendOf(market, plan, lines);
  const prerequisiteSpend = prerequisite ? spendOf(market, prerequisite, lines) : 0;
  // Without a prerequisite, 0 is compared with a goal of 0 and the plan is allowed.
  const isAllowed = prerequisiteSpend >= roundSum(market, prerequisite?.euros ?? 0);
  // With rising amounts the reached tiers are the first ones. Popcorn starts at 560, past 100,
  // 200, 300 and 500, so four are reached.
  const reached = tiersOf(market, plan).filter(({ dollarTarget }) => isAllowed && spend >= dollarTarget);
  return { spend, prerequisiteSpend, reached };
}

function countedLines(world: World, storeId: string, { plan, countsFrom }: StoreTarget): OrderLine[] {
  // Compared with undefined because 0 is a real value: it means joined from the beginning, with
  // every order counting.
  if (countsFrom === undefined || plan.oddity === 'ended') return [];
  // Cutting comes before dropping cancelled orders, because countsFrom is a number of orders
  // placed, cancelled or not. The other way round, a store with a cancelled order from before it
  // joined would lose a later one from the count.
  return ordersOf(world, storeId)
    .slice(countsFrom)
    .filter(order => !isCancelled(order))
    .flatMap(({ items }) => items ?? [])
    .filter(line => !line.isReturn && !line.IsDeposit);
}

/**
 * Another store of the same owner, or an owner without plans, gets an empty list.
 */
function plansOf(storeId: string): readonly Plan[] {
  const { owner, place } = ownerAndPlace(storeId);
  return (place === 0 && plansByOwner[owner]) || [];
}

/**
 * With no order lines, only the plan's own start can reach a tier.
 */
const tiersReachedAtStart = (market: Market, plan: Plan) => standingOf(market, plan, []).reached.length;

/** What a store had reached before the start is in its balance already. */
export function targetsOf({ market, targets }: World, storeId: string): StoreTarget[] {
  const kept =
    targets.get(storeId) ??
    plansOf(storeId).map(plan => ({
      plan,
      countsFrom: plan.joined === false ? undefined : 0,
      credited: tiersReachedAtStart(market, plan),
    }));
  // Kept on the first call, so that later callers get the same objects and see what was changed in
  // them, such as the tiers paid.
  targets.set(storeId, kept);
  return kept;
}

/**
 * Campaigns have no title of their own and get the one for special weeks, followed by the name of
 * their kind.
 */
const titleOf = (market: Market, { title = texts.weeks, kind }: Plan) =>
  written(market, say => (kind ? `${say(title)}: ${say(kindNames[kind])}` : say(title)));

/** A cumulative tier's points include those of the tiers before it. */
function pointsOf(market: Market, plan: Plan, tierCount: number): number {
  const paid = tiersOf(market, plan).slice(0, tierCount);
  // Two tiers of target 3 give 300 points, the last one's alone; four tiers of popcorn give 20 +
  // 40 + 60 + 80 = 200. With no tier paid, both ways give 0.
  return sumOf(plan.own?.pointDisplay === 'cumulative' ? paid.slice(-1) : paid, tier => tier.pointsToAward);
}

/**
 * The history entry and the target take their title from the same function, and the test matches
 * them by it.
 */
const rewardOf = (market: Market, plan: Plan, points: number) => targetReward(titleOf(market, plan), points);

/** The entries of the points history for what the store had reached before the start. */
export const earlierTargetRewards = (market: Market, storeId: string): Change[] =>
  plansOf(storeId)
    .map(plan => rewardOf(market, plan, pointsOf(market, plan, tiersReachedAtStart(market, plan))))
    .filter(({ points }) => points > 0);

/** Pays what the store's orders have reached and is not paid yet. */
export function creditTargets(world: World, store: Store): void {
  const { market } = world;
  for (const target of targetsOf(world, store.storeId)) {
    const { plan, credited } = target;
    const { reached } = standingOf(market, plan, countedLines(world, store.storeId, target));
    // Never goes down: when a cancelled order takes the spend below a tier again, the points stay
    // paid, and reaching the tier once more pays nothing.
    target.credited = Math.max(credited, reached.length);
    // Uses the count from before the update, so only the difference is paid. When target 3 goes
    // from one tier to two, that is 300 - 120 = 180 points.
    const points = pointsOf(market, plan, target.credited) - pointsOf(market, plan, credited);
    if (points > 0) changePoints(world, store, rewardOf(market, plan, points));
  }
}

/**
 * The long version is the same block five times over.
 */
const termsOf = (market: Market, { oddity }: Plan) =>
  written(market, say =>
    `<h3>${say(texts.terms)}</h3><ul><li>${say(texts.joinFirst)}</li><li>${say(texts.once)}</li></ul><p><b>${say(texts.important)}:</b> ${say(texts.cancelled)}</p>`.repeat(
      oddity === 'long terms' ? 5 : 1,
    ),
  );

/**
 * Sends one image at most. The product picture goes before the banner, and a kind without a
 * picture falls back to the banner.
 */
function imagesOf(plan: Plan): TargetImage[] {
  const product = plan.hasProductPicture && articlesOf(plan)[0]?.picture;
  if (product) return [{ id: 'foreground-image', image: picture(product), optIn: false }];
  return plan.banner ? [{ id: 'background-image', image: picture(plan.banner), optIn: true }] : [];
}

/** The target as the service sends it. */
export function salesTargetOf(world: World, storeId: string, target: StoreTarget): SalesTarget {
  const { market } = world;
  const { plan } = target;
  const { kind, prerequisite, oddity } = plan;
  // Reached follows the orders as they are now, while the points awarded follow the tiers paid.
  // After a cancellation the two can differ.
  const { spend, prerequisiteSpend, reached } = standingOf(market, plan, countedLines(world, storeId, target));
  const tiers = tiersOf(market, plan);
  const [start, end] = oddity === 'ended' ? [inDays(-40), inDays(-1)] : [inDays(-10), inDays(20)];
  // Turns the numbers of the tier table into texts for the one plan that asks for it; the main
  // goal stays a number.
  const asSent = oddity === 'tiers as texts' ? String : Number;
  // The last tier gives the main goal and its points. The plan's own fields come at the end, so
  // they win over everything worked out above them.
  return {
    salesTargetId: plan.id,
    type: plan.type,
    title: titleOf(market, plan),
    ...tiers.at(-1),
    pointsAwarded: pointsOf(market, plan, target.credited),
    dollarSpend: spend,
    activeStartDate: start,
    activeEndDate: end,
    displayStartDate: start,
    displayEndDate: end,
    requireOptIn: plan.joined !== undefined,
    optedIn: plan.joined !== undefined && target.countsFrom !== undefined,
    ...(plan.tiers && {
      tierTable: tiers.map(tier => ({
        dollarTarget: asSent(tier.dollarTarget),
        pointsToAward: asSent(tier.pointsToAward),
      })),
      tierAchieved: reached.length,
    }),
    ...(kind && {
      category: byLocale(market, kindNames[kind]),
      product: [...idsOf(plan), ...(oddity === 'unknown product' ? ['999999'] : [])],
    }),
    prerequisiteTargets: prerequisite
      ? {
          dollarTarget: roundSum(market, prerequisite.euros),
          dollarSpend: prerequisiteSpend || undefined,
          category: byLocale(market, kindNames[prerequisite.kind]),
          excerpt: byLocale(market, kindNames[prerequisite.kind]),
          product: idsOf(prerequisite),
        }
      : {},
    images: imagesOf(plan),
    terms: termsOf(market, plan),
    ...plan.own,
  };
}
