/*
 * Describes which sales targets the sandbox's stores have, as plain data without any logic of
 * progress. Small builders fill in the usual values of a campaign, and each plan overrides what
 * makes it a case of its own. The plans are shared constants used by every market and world, so
 * what changes for a store is kept outside them. They reach a store through plansByOwner, which
 * goes by the number of its owner.
 */
import type { Article } from '@sandbox/world/catalogue/range';
import type { Text } from '@sandbox/world/languages';

import { pointDisplayTypes, targetTypes } from '@/config/codes/targetTypes';
import type { SalesTarget } from '@/features/targets/types';

import { targetTexts } from './texts';

/** Amounts are in euros. */
export interface Goal {
  /**
   * Left out, it counts as 0, which any spend reaches.
   */
  euros?: number;
  /** Bought before the sandbox started. */
  start?: number;
  /** The products that count; without it, all. */
  kind?: Article['kind'];
}

/**
 * A plan has either one goal, from euros and points, or several tiers. Whether joined is set
 * matters as much as its value: false waits for the store to join, true has counted since the
 * first order, and leaving it out means that no joining is asked for.
 */
export interface Plan extends Goal {
  id: number;
  type: string;
  title?: Text;
  points?: number;
  /**
   * Takes the place of euros and points. Keep the amounts rising: the last tier is sent as the
   * target's main goal, and the reached ones are counted from the front.
   */
  tiers?: readonly (readonly [euros: number, points: number])[];
  /**
   * All three fields are needed, so a start of 0 has to be written out. Until this goal is met, no
   * tier of the plan counts as reached.
   */
  prerequisite?: Required<Goal>;
  /** Without it the target needs no joining. */
  joined?: boolean;
  /**
   * Shown only when there is no product picture to show.
   */
  banner?: string;
  /**
   * The picture is that of the first article of the plan's kind.
   */
  hasProductPicture?: boolean;
  oddity?: 'ended' | 'tiers as texts' | 'unknown product' | 'two products' | 'long terms';
  /** Sent as it stands. */
  own?: Partial<SalesTarget>;
}

const { cumulative, individual } = pointDisplayTypes;
const online = { orderTypes: ['online'] };
const hybrid = { orderTypes: ['Online', 'Offline'] };
const platform = { orderTypes: ['offline'], isPlatformOnly: true };
/**
 * Unless a second colour is given, the button's text takes the colour of the background.
 */
const design = (backgroundColor: string, buttonTextColor = backgroundColor) => ({
  design: { backgroundColor, textColor: '#FFFFFF', buttonBackgroundColor: '#FFE240', buttonTextColor },
});

/**
 * The plan is spread last, so whatever it names replaces the defaults, even a 0, as the points of
 * target 22 do.
 */
const campaign = (id: number, kind: Article['kind'], plan: Partial<Plan>): Plan => ({
  id,
  kind,
  type: targetTypes.productTarget,
  euros: 150,
  points: 120,
  joined: true,
  ...plan,
});
/**
 * The default euros and points stay on the plan but have no effect once it has tiers.
 */
const layered = (id: number, kind: Article['kind'], plan: Partial<Plan>) =>
  campaign(id, kind, { type: targetTypes.layeredTarget, ...plan });

/** A few cases complete it. Leave its products to the tests of targets: ordering them changes the balance. */
const nuts = campaign(11, 'nuts', {
  euros: 20,
  points: 153,
  joined: false,
  hasProductPicture: true,
  oddity: 'unknown product',
  own: online,
});
/**
 * Its start of 180 is already past the default goal of 150, so its 120 points count as paid from
 * the beginning. Owner 303 gets a copy that starts at 60 and still has some way to go.
 */
const crisps = campaign(12, 'crisps', {
  start: 180,
  banner: 'banner-crisps-offer',
  own: { ...hybrid, ...design('#8A1C1C', 'null') },
});
/**
 * Shared by cumulative plans: reaching 200 is worth 50 points in all, not 70.
 */
const oneLevel = [
  [100, 20],
  [200, 50],
  [400, 120],
] as const;
/**
 * Shared by individual plans, where the tiers add up: reaching 300 is worth 20 + 40 + 60 = 120
 * points.
 */
const threeLevels = [
  [100, 20],
  [200, 40],
  [300, 60],
  [500, 80],
  [700, 100],
  [900, 120],
  [1200, 150],
  [1500, 200],
  [1800, 250],
] as const;

/**
 * Three of these have points from the beginning: 3 is past its first tier, 12 past its only goal
 * and 15 past four tiers. The test of targets counts on exactly three, so a change to a start, a
 * tier or a goal can break it. Target 22 repeats the prerequisite of 13, the same kind and 80
 * euros, and names 13 as its parent.
 */
const busyStore: Plan[] = [
  {
    id: 1,
    type: targetTypes.monthlyTarget,
    title: targetTexts.month,
    euros: 3000,
    start: 1100,
    points: 500,
    banner: 'banner-points',
    own: hybrid,
  },
  {
    id: 2,
    type: targetTypes.MonthlyPrerequisiteTarget,
    title: targetTexts.mix,
    euros: 800,
    points: 202,
    joined: false,
    prerequisite: { kind: 'water', euros: 100, start: 0 },
    own: { ...online, isPlatformOnly: true },
  },
  {
    id: 3,
    type: targetTypes.monthlyTargetLayered,
    title: targetTexts.steps,
    start: 1100,
    tiers: [
      [1000, 120],
      [4000, 300],
      [6000, 600],
    ],
    oddity: 'tiers as texts',
    own: { ...platform, pointDisplay: cumulative },
  },
  nuts,
  crisps,
  campaign(13, 'cola', {
    type: targetTypes.prerequisiteTarget,
    euros: 900,
    start: 240,
    points: 300,
    prerequisite: { kind: 'energy', euros: 80, start: 0 },
    banner: 'banner-summer-drinks',
    oddity: 'long terms',
    own: online,
  }),
  layered(14, 'juice', { tiers: oneLevel, joined: false, own: { ...platform, pointDisplay: cumulative } }),
  layered(15, 'popcorn', {
    tiers: threeLevels,
    start: 560,
    banner: 'banner-film-night',
    own: { ...hybrid, ...design('#2B1A55'), pointDisplay: individual },
  }),
  layered(16, 'biscuits', {
    tiers: oneLevel,
    banner: 'banner-breakfast',
    own: { ...online, pointDisplay: cumulative },
  }),
  layered(17, 'icedtea', {
    tiers: threeLevels,
    joined: false,
    hasProductPicture: true,
    own: { ...online, pointDisplay: individual },
  }),
  // The app shows none of these.
  campaign(21, 'chocolate', { oddity: 'ended' }),
  campaign(22, 'energy', { euros: 80, points: 0, own: { prerequisiteParent: 13 } }),
  { id: 23, type: targetTypes.noTarget },
];

/** By owner, for the first of their stores. All other stores have no targets. */
export const plansByOwner: Partial<Record<number, readonly Plan[]>> = {
  101: busyStore,
  202: [nuts],
  303: [
    { ...crisps, start: 60 },
    campaign(18, 'chocolate', { banner: 'banner-chocolate', oddity: 'two products', own: hybrid }),
  ],
};
