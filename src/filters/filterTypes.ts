import type { MarkedDates } from './dateRange';

/** The translated texts that a builder reads; one that is missing leaves its field empty. */
export type Texts<Key extends string> = Readonly<Partial<Record<Key, string>>>;

export interface SortOption {
  id?: number;
  sequence: number;
  title?: string;
  /** A short form of the title for the chip. */
  chipLabel?: string;
  desc?: string;
  /** The label of the direction, by which screens know what was chosen. */
  sortType?: string;
  sort?: 'desc' | 'asc';
  /** While it is the chosen one, its group shows no chip. */
  hideChip?: boolean;
}

export type FilterValue = string | boolean;

export interface FilterOption {
  id: number | string;
  sequence?: number;
  label?: string;
  title?: string;
  /** What the filter applies. */
  filterType?: FilterValue;
  value?: FilterValue;
  /** Whether the option's chip can be closed. */
  chipCloseIcon?: boolean;
  isSelected?: boolean;
  /** Like `isSelected`, in lists of month presets. */
  monthIsSelected?: boolean;
  /** Stands before the title on the option's chip. */
  chipTitle?: string;
  /** While it is the chosen preset, its group shows no chip. */
  hideChip?: boolean;
  /** Of a switch. */
  desc?: string;
  defaultValue?: boolean;
  imageUrl?: string;
}

interface Group {
  feature?: 'sort' | 'filter';
  enabled: boolean;
  expanded: boolean;
  title?: string;
  chipTitle?: string;
  chipCloseIcon?: boolean;
  defaultValue?: number;
  /** Position of the chosen option or preset, -1 for none. */
  selected?: number;
  separator?: boolean;
  boldTitle?: boolean;
  /** With it the chip shows the chosen value alone. */
  filterTypeBy?: 'ordertype';
}

/** One choice out of several sort orders or filter values. */
export interface RadioGroup extends Group {
  type: 'radio';
  list: Partial<Omit<SortOption, 'id'> & FilterOption>[];
}

/** A preset of months, or a range of days of the user's own. */
export interface CalendarGroup extends Group {
  type: 'calendar';
  list: FilterOption[];
  /** Both written YYYY-MM-DD. */
  startDate?: string;
  endDate?: string;
  /** The marked days of the range. */
  period?: MarkedDates;
}

/** Options that are ticked one by one. */
export interface CheckboxGroup extends Group {
  type: 'checkbox' | 'switchButton';
  list: FilterOption[];
}

/** One group of a filter sheet. */
export type FilterGroup = RadioGroup | CalendarGroup | CheckboxGroup;

/** A change in a filter sheet. Without an `item` or a range, the group's chip was removed. */
export interface FilterUpdate extends Pick<CalendarGroup, 'startDate' | 'endDate' | 'period'> {
  /** The position of the group. */
  index: number;
  type: FilterGroup['type'];
  item?: FilterGroup['list'][number];
}

/** One choice in the product filter: a brand, a sub-brand, a package type or a size. */
export interface ProductFilterItem {
  /** The `filterTypeId` of the group that holds it. */
  parentId: number;
  id: string;
  /** A text, or texts by language code. */
  title?: string | Readonly<Record<string, string | null | undefined>> | null;
  imageUrl?: string | null;
  isSelected: boolean;
  hasProductsInStock: boolean;
  /** Whether it can be ticked. */
  isInteractionEnable: boolean;
}

export interface ProductFilterGroup {
  /** An `Id` of `productFilterType`: 1 brand, 2 sub-brand, 3 package type, 4 size. */
  filterTypeId: number;
  items: ProductFilterItem[];
}

export interface FilterTypeTitle {
  filterTypeId: number;
  filterTypeTitle?: string;
}

/** The chip of a ticked item, or of the sort order. */
export interface AppliedFilter {
  id?: string | number;
  parentId?: number;
  title?: ProductFilterItem['title'];
  value?: ProductFilterItem['title'];
  isSorting?: boolean;
}
