/*
 * Builds the four groups that a filter sheet starts with, from the texts and the owner's
 * overrides. Their order is a contract: updates address a group by its position, and clearing or
 * translating pairs current groups with fresh defaults the same way. Each call makes new groups,
 * so the result can be held as state and built again for comparison.
 */
import type { CalendarGroup, CheckboxGroup, FilterGroup, FilterOption, RadioGroup, Texts } from '@/filters/filterTypes';
import { SortOptionArr } from '@/filters/sorting';

export type FilterTexts = Parameters<typeof SortOptionArr>[0] &
  Texts<'YourRewardsView_sort_by' | 'Sorted_by' | 'Rewards_Catalogue_filter_status' | 'YourRewardsView_type'> &
  Texts<'date' | 'current_month' | 'last_three_months' | 'last_six_months'>;

/**
 * Without `type`, because the code that updates groups chooses by it. A field that is present but
 * undefined still replaces the default.
 */
type Override<Group> = Partial<Omit<Group, 'type'>>;

/** Each field of an override replaces that of its group. */
export interface GroupOptions {
  checkBoxList: readonly FilterOption[];
  radio?: Override<RadioGroup>;
  calendar?: Override<CalendarGroup>;
  /**
   * This group starts disabled and without entries, so an owner who wants switches gives both
   * `enabled` and `list`.
   */
  switchComp?: Override<CheckboxGroup>;
  checkbox?: Override<CheckboxGroup>;
}

/** Sort order, period, switches and check boxes, as a sheet starts with them. */
export function defaultGroups(texts: FilterTexts, options: GroupOptions): FilterGroup[] {
  const closed = { enabled: true, expanded: false };
  // Ids count from 1, but `selected` holds a position: the preset with id 2 is selected as 1, and
  // -1 means none.
  const presets = [texts.current_month, texts.last_three_months, texts.last_six_months].map((title, index) => ({
    id: index + 1,
    title,
    chipCloseIcon: true,
  }));
  return [
    {
      type: 'radio',
      ...closed,
      title: texts.YourRewardsView_sort_by,
      chipTitle: `${texts.Sorted_by ?? ''}:`,
      chipCloseIcon: false,
      list: SortOptionArr(texts),
      defaultValue: 0,
      selected: 0,
      ...options.radio,
    },
    {
      type: 'calendar',
      ...closed,
      title: texts.date,
      chipTitle: presets[options.calendar?.selected ?? -1]?.title ?? '',
      chipCloseIcon: true,
      list: presets,
      selected: -1,
      startDate: '',
      endDate: '',
      period: {},
      ...options.calendar,
    },
    {
      type: 'switchButton',
      ...closed,
      enabled: false,
      title: texts.Rewards_Catalogue_filter_status,
      chipTitle: '',
      chipCloseIcon: false,
      list: [],
      ...options.switchComp,
    },
    {
      type: 'checkbox',
      ...closed,
      title: texts.YourRewardsView_type,
      list: [...options.checkBoxList],
      ...options.checkbox,
    },
  ];
}
