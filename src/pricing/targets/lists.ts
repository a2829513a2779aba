/*
 * Picks targets out of a list by kind, display window, opt-in or id. The filters by kind share
 * isOneOf, and the layered campaigns are a second filter over the opt-in ones. For a missing list
 * the monthly and product getters give an empty array, while the type and opt-in getters give
 * undefined, for an empty list too.
 */
import { targetTypes } from '@/config/codes/targetTypes';
import type { Id } from '@/pricing/products/types';

import type { TargetModel } from './types';

type Targets = readonly TargetModel[] | null | undefined;

const isOneOf = ({ targetType }: TargetModel, ...types: string[]) => types.includes(targetType ?? '');

const isMonthly = (target: TargetModel) =>
  isOneOf(target, targetTypes.monthlyTarget, targetTypes.MonthlyPrerequisiteTarget, targetTypes.monthlyTargetLayered);

export const isCampaign = (target: TargetModel) =>
  target.isPrerequisiteTarget || isOneOf(target, targetTypes.productTarget, targetTypes.layeredTarget);

/**
 * A parent of 0 still counts as a parent: only null, undefined and the empty string mean none.
 */
const hasParent = ({ prerequisiteParent }: TargetModel) => (prerequisiteParent ?? '') !== '';

export const getMonthlyTargets = (targets: Targets) =>
  (targets ?? []).filter(target => isMonthly(target) && target.isTargetDate);

/** A campaign that is another one's prerequisite shows only on that one's card. */
export const getProductTargets = (targets: Targets) =>
  (targets ?? []).filter(target => isCampaign(target) && target.isTargetDate && !hasParent(target));

export const getTargetByType = (targets: Targets, type: string) =>
  targets?.length ? targets.filter(target => isOneOf(target, type)) : undefined;

/**
 * Null means there was no list or an empty one, undefined that no target in it has exactly this
 * id.
 */
export const getTargetById = (targets: Targets, id: Id) =>
  targets?.length ? targets.find(target => target.id === id) : null;

export const getCampaignTarget = (targets: Targets) =>
  targets?.length ? targets.filter(target => target.requireOptIn) : undefined;

export const getLayeredCampaignTarget = (targets: Targets) =>
  getCampaignTarget(targets)?.filter(target => isOneOf(target, targetTypes.layeredTarget));
