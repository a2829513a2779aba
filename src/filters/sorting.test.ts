/*
 * Runs the four builders of sort lists on one set of texts and compares the order, label and
 * direction of their options. Each text is different, so a builder that read the wrong key would
 * fail.
 */
import type { SortOption, Texts } from './filterTypes';
import { OrderSortOptionArr, RewardsCatalogueSortArr, SortOptionArr, SortOptionArrWithoutDesc } from './sorting';

const texts = {
  Rewards_Catalogue_By_Asc: 'fewest points',
  Rewards_Catalogue_By_Desc: 'most points',
  YourRewardsView_newest_to_oldest: 'newest',
  YourRewardsView_oldest_to_newest: 'oldest',
  EasyOrders_newest_to_oldest: 'newest orders',
  EasyOrders_oldest_to_newest: 'oldest orders',
  NotificationScreen_SortBy_NewestToOldest: 'newest messages',
  NotificationScreen_SortBy_OldestToNewest: 'oldest messages',
};

// The rewards catalogue gives its options no `sort`, hence the 'undefined' in its rows.
test.each<[(translate: Texts<keyof typeof texts>) => SortOption[], string[]]>([
  [RewardsCatalogueSortArr, ['1 fewest points undefined', '2 most points undefined']],
  [SortOptionArr, ['1 newest desc', '2 oldest asc']],
  [OrderSortOptionArr, ['1 newest orders desc', '2 oldest orders asc']],
  [SortOptionArrWithoutDesc, ['1 newest messages desc', '2 oldest messages asc']],
])('%p', (build, expected) => {
  const options = build(texts);
  expect(options.map(({ sequence, sortType, sort }) => `${sequence} ${sortType} ${sort}`)).toEqual(expected);
  // Title and `sortType` must stay the same text, since the label identifies the choice.
  expect(options.map(option => option.title)).toEqual(options.map(option => option.sortType));
});
