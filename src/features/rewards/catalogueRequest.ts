/*
 * Turns the groups of the filter sheet into a request for the catalogue and tells whether a
 * request differs from the plain one.
 */
import { REWARDS_FILTER_TYPE } from '@/config/codes/rewardVocabulary';
import { FilterConst } from '@/filters/filterOptions';
import type { FilterGroup } from '@/filters/filterTypes';
import { Sorting } from '@/filters/sorting';
import { tickedValues } from '@/hooks/multiFilter/groups';

import type { RewardsRequest } from './types';

/**
 * Serves both as the filling for fields that a request leaves out and as the measure of what
 * counts as a filter.
 */
export const defaultRewardsRequest: RewardsRequest = {
  rewardType: REWARDS_FILTER_TYPE.ALL,
  order: Sorting.ASC,
  onlyInStock: false,
};

/**
 * The types are compared as one joined text, so the same types in another order make another
 * request.
 */
export const isSameRequest = (a: RewardsRequest, b: RewardsRequest) =>
  a.rewardType === b.rewardType && a.order === b.order && a.onlyInStock === b.onlyInStock;

/** The dearest first counts as one, too: Home shows the cheapest. */
export const isFilter = (request: RewardsRequest) =>
  !isSameRequest({ ...defaultRewardsRequest, ...request }, defaultRewardsRequest);

/** What the groups of the filter sheet ask the catalogue for. */
export function requestOf(groups: readonly FilterGroup[]): RewardsRequest {
  // Groups of other types add nothing here, so the stock switch is looked for among switches
  // alone.
  const switches = groups.flatMap(group => (group.type === 'switchButton' ? group.list : []));
  return {
    rewardType: tickedValues(groups).join(',') || REWARDS_FILTER_TYPE.ALL,
    order: groups.some(group => group.type === 'radio' && group.selected === 1) ? Sorting.DESC : Sorting.ASC,
    onlyInStock: switches.some(({ id, isSelected }) => isSelected && id === FilterConst.InStockOnly),
  };
}
