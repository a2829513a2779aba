/*
 * Builds the sort lists that sort sheets offer, each with two opposite directions: by value for
 * the rewards catalogue, by age for the others. A builder first picks its pair of labels from the
 * translated texts, then passes each label with its further details to one helper that makes the
 * option. The label is both what the user reads and what identifies the direction, so it changes
 * with the language.
 */
import type { SortOption, Texts } from './filterTypes';

export const Sorting = { DESC: 'desc', ASC: 'asc' } as const;

/** The screens that share one sort sheet for products. */
export const SortingScreenType = {
  PRODCUTCATALOGUE: 'ProductCatalogue',
  PROMOTIONCATALOGUE: 'PromotionCatalogue',
  YOURFAVOURITES: 'YourFavourites',
} as const;

const REWARDS_CATALOGUE_SORT_TYPE = (texts: Texts<'Rewards_Catalogue_By_Asc' | 'Rewards_Catalogue_By_Desc'>) => ({
  BY_VALUE_ASC: texts.Rewards_Catalogue_By_Asc,
  BY_VALUE_DESC: texts.Rewards_Catalogue_By_Desc,
});

type RewardAgeTexts = Texts<'YourRewardsView_newest_to_oldest' | 'YourRewardsView_oldest_to_newest'>;

const REWARDS_SORT_TYPE = (texts: RewardAgeTexts) => ({
  NEWEST_TO_OLDEST: texts.YourRewardsView_newest_to_oldest,
  OLDEST_TO_NEWEST: texts.YourRewardsView_oldest_to_newest,
});

/**
 * To recognise a chosen order option, compare its `sortType` with these labels made from the same
 * texts; a label from another language doesn't match.
 */
export const ORDER_SORT_TYPE = (texts: Texts<'EasyOrders_newest_to_oldest' | 'EasyOrders_oldest_to_newest'>) => ({
  NEWEST_TO_OLDEST: texts.EasyOrders_newest_to_oldest,
  OLDEST_TO_NEWEST: texts.EasyOrders_oldest_to_newest,
});

const SORT_TYPE = (
  texts: Texts<'NotificationScreen_SortBy_NewestToOldest' | 'NotificationScreen_SortBy_OldestToNewest'>,
) => ({
  NEWEST_TO_OLDEST: texts.NotificationScreen_SortBy_NewestToOldest,
  OLDEST_TO_NEWEST: texts.NotificationScreen_SortBy_OldestToNewest,
});

/**
 * Writes the label into both `title` and `sortType`, and the type of `details` keeps callers from
 * setting either one apart. If both texts of a list are missing, both labels are undefined and
 * only `sequence` still tells the options apart.
 */
const sortOption = (
  sequence: number,
  label: string | undefined,
  details: Omit<SortOption, 'sequence' | 'title' | 'sortType'>,
): SortOption => ({ sequence, title: label, sortType: label, ...details });

/**
 * Unlike the lists by age, these options carry no `sort`: the direction shows only in the label
 * and the sequence, 1 for ascending and 2 for descending.
 */
export function RewardsCatalogueSortArr(
  texts: Parameters<typeof REWARDS_CATALOGUE_SORT_TYPE>[0] &
    Texts<
      | 'Rewards_Catalogue_filter_sortBy_value_asc'
      | 'Rewards_Catalogue_filter_sortBy_value_desc'
      | 'Rewards_Catalogue_Less_Points_Top'
      | 'Rewards_Catalogue_more_Points_Top'
    >,
): SortOption[] {
  const labels = REWARDS_CATALOGUE_SORT_TYPE(texts);
  return [
    sortOption(1, labels.BY_VALUE_ASC, {
      chipLabel: texts.Rewards_Catalogue_filter_sortBy_value_asc,
      desc: texts.Rewards_Catalogue_Less_Points_Top,
    }),
    sortOption(2, labels.BY_VALUE_DESC, {
      chipLabel: texts.Rewards_Catalogue_filter_sortBy_value_desc,
      desc: texts.Rewards_Catalogue_more_Points_Top,
    }),
  ];
}

/** Some languages have no chip texts; their chips show the title. */
type AgeChipTexts = Texts<'EasyOrders_newest_to_oldest_chip' | 'EasyOrders_oldest_to_newest_chip'>;

type ProductAgeTexts = Texts<
  'EasyOrders_newests_products_will_appear_at_top' | 'EasyOrders_oldest_products_will_appear_at_top'
>;

/**
 * These options have neither `id` nor `chipLabel`, so look them up by `sequence` or `sortType`.
 */
export function SortOptionArr(
  texts: RewardAgeTexts &
    Texts<'YourRewardsView_newests_points_will_appear_at_top' | 'YourRewardsView_oldest_points_will_appear_at_top'>,
): SortOption[] {
  const labels = REWARDS_SORT_TYPE(texts);
  return [
    sortOption(1, labels.NEWEST_TO_OLDEST, {
      desc: texts.YourRewardsView_newests_points_will_appear_at_top,
      sort: Sorting.DESC,
    }),
    sortOption(2, labels.OLDEST_TO_NEWEST, {
      desc: texts.YourRewardsView_oldest_points_will_appear_at_top,
      sort: Sorting.ASC,
    }),
  ];
}

/**
 * The ids repeat the sequence, 1 for newest first and 2 for oldest first.
 */
export function OrderSortOptionArr(
  texts: Parameters<typeof ORDER_SORT_TYPE>[0] & AgeChipTexts & ProductAgeTexts,
): SortOption[] {
  const labels = ORDER_SORT_TYPE(texts);
  return [
    sortOption(1, labels.NEWEST_TO_OLDEST, {
      id: 1,
      chipLabel: texts.EasyOrders_newest_to_oldest_chip,
      desc: texts.EasyOrders_newests_products_will_appear_at_top,
      sort: Sorting.DESC,
    }),
    sortOption(2, labels.OLDEST_TO_NEWEST, {
      id: 2,
      chipLabel: texts.EasyOrders_oldest_to_newest_chip,
      desc: texts.EasyOrders_oldest_products_will_appear_at_top,
      sort: Sorting.ASC,
    }),
  ];
}

/**
 * The titles come from the notification texts, but the chip labels use the same keys as
 * `OrderSortOptionArr`, so a new chip translation shows in both lists.
 */
export function SortOptionArrWithoutDesc(texts: Parameters<typeof SORT_TYPE>[0] & AgeChipTexts): SortOption[] {
  const labels = SORT_TYPE(texts);
  return [
    sortOption(1, labels.NEWEST_TO_OLDEST, {
      id: 1,
      chipLabel: texts.EasyOrders_newest_to_oldest_chip,
      sort: Sorting.DESC,
    }),
    sortOption(2, labels.OLDEST_TO_NEWEST, {
      id: 2,
      chipLabel: texts.EasyOrders_oldest_to_newest_chip,
      sort: Sorting.ASC,
    }),
  ];
}
