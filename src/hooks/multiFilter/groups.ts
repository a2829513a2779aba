import type { CalendarGroup, FilterGroup, FilterOption, FilterUpdate } from '@/filters/filterTypes';
import { DateFormat, DateTime } from '@/utils/dateTime';

// What a filter sheet does to its groups, whoever holds them. The given groups stay as they are.

type Groups = readonly FilterGroup[];
type Range = Pick<CalendarGroup, 'startDate' | 'endDate' | 'period'>;

const hasRange = ({ startDate, endDate, period = {} }: Range) =>
  !!startDate && !!endDate && Object.keys(period).length > 0;

/** Without a custom range; -1 chooses no preset either. */
const withPreset = (group: CalendarGroup, selected: number): CalendarGroup => ({
  ...group,
  selected,
  chipTitle: group.list[selected]?.title ?? '',
  startDate: '',
  endDate: '',
  period: {},
});

function withDates(group: CalendarGroup, update: FilterUpdate): CalendarGroup {
  const { item, startDate, endDate, period } = update;
  if (item || !hasRange(update)) {
    const preset = group.list.findIndex(({ id }) => id === item?.id);
    return withPreset(group, preset);
  }
  const chipTitle = [startDate, endDate].map(day => DateTime(day).format(DateFormat.DDMMYYYY)).join('-');
  return { ...group, selected: -1, chipTitle, startDate, endDate, period };
}

function updated(group: FilterGroup, update: FilterUpdate): FilterGroup {
  const { item } = update;
  switch (group.type) {
    case 'radio':
      return {
        ...group,
        selected: item ? group.list.findIndex(({ sequence }) => sequence === item.sequence) : group.defaultValue,
      };
    case 'calendar':
      return withDates(group, update);
    default:
      return {
        ...group,
        list: group.list.map(entry => (entry.id === item?.id ? { ...entry, isSelected: !entry.isSelected } : entry)),
      };
  }
}

/** A radio group whose chip was removed returns to its default. */
export const applyFilterUpdate = (groups: Groups, update: FilterUpdate): FilterGroup[] =>
  groups.map((group, index) => (index === update.index ? updated(group, update) : group));

function choicesOf(group: FilterGroup): number {
  if (group.type === 'calendar') return (group.selected ?? -1) > -1 || hasRange(group) ? 1 : 0;
  return group.type === 'checkbox' ? group.list.filter(entry => entry.isSelected).length : 0;
}

/** The number in the badge. It starts at 1: a sort order is always in force. */
export const countFilters = (groups: Groups): number =>
  groups.reduce((count, group) => count + (group.enabled ? choicesOf(group) : 0), 1);

function cleared(group: FilterGroup, start: FilterGroup | undefined): FilterGroup {
  if (group.type === 'radio') return { ...group, selected: group.defaultValue };
  if (group.type === 'calendar') return withPreset(group, start?.selected ?? -1);
  return start?.type === group.type ? { ...group, list: start.list } : group;
}

/** Closes every enabled group and gives it the choices of the default at its position. */
export const clearFilters = (groups: Groups, defaults: Groups): FilterGroup[] =>
  groups.map((group, index) => (group.enabled ? { ...cleared(group, defaults[index]), expanded: false } : group));

/** At most one group is open. */
export const toggleExpanded = (groups: Groups, position: number): FilterGroup[] =>
  groups.map((group, index) => ({ ...group, expanded: index === position && !group.expanded }));

export const collapseAll = (groups: Groups): FilterGroup[] => groups.map(group => ({ ...group, expanded: false }));

/** Ticks are kept by position. */
const withTicksOf = (current: readonly FilterOption[], entries: readonly FilterOption[]) =>
  entries.map((entry, index) => ({ ...entry, isSelected: current[index]?.isSelected ?? false }));

export const withCheckBoxes = (groups: Groups, entries: readonly FilterOption[]): FilterGroup[] =>
  groups.map(group => (group.type === 'checkbox' ? { ...group, list: withTicksOf(group.list, entries) } : group));

function translated(group: FilterGroup, texts: FilterGroup | undefined): FilterGroup {
  if (group.type === 'calendar' && texts?.type === 'calendar')
    return { ...group, title: texts.title, list: texts.list };
  if (texts?.type !== group.type) return group;

  const titles = { title: texts.title, chipTitle: texts.chipTitle };
  if (group.type === 'radio') return { ...group, ...titles, list: texts.list };
  if (group.type === 'switchButton' && texts.type === 'switchButton') {
    return { ...group, ...titles, list: withTicksOf(group.list, texts.list) };
  }
  return { ...group, ...titles };
}

/** The same choices in the words of the defaults. The entries of a check-box group are the owner's to translate. */
export const withTextsOf = (groups: Groups, defaults: Groups): FilterGroup[] =>
  groups.map((group, index) => translated(group, defaults[index]));

/** What the ticked check boxes filter by, in their order. */
export const tickedValues = (groups: Groups) =>
  groups
    .flatMap(group => (group.type === 'checkbox' ? group.list : []))
    .filter(entry => entry.isSelected)
    .map(entry => entry.filterType);
