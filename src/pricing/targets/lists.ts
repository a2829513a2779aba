import { targetTypes } from '@/config/codes/targetTypes';

import type { TargetModel } from './types';

type Targets = readonly TargetModel[] | null | undefined;

const isOneOf = ({ targetType }: TargetModel, ...types: string[]) => types.includes(targetType ?? '');

const isMonthly = (target: TargetModel) =>
  isOneOf(target, targetTypes.monthlyTarget, targetTypes.MonthlyPrerequisiteTarget, targetTypes.monthlyTargetLayered);

export const isCampaign = (target: TargetModel) =>
  target.isPrerequisiteTarget || isOneOf(target, targetTypes.productTarget, targetTypes.layeredTarget);

const hasParent = ({ prerequisiteParent }: TargetModel) => (prerequisiteParent ?? '') !== '';

export const getMonthlyTargets = (targets: Targets) =>
  (targets ?? []).filter(target => isMonthly(target) && target.isTargetDate);

/** A campaign that is another one's prerequisite shows only on that one's card. */
export const getProductTargets = (targets: Targets) =>
  (targets ?? []).filter(target => isCampaign(target) && target.isTargetDate && !hasParent(target));
