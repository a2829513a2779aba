import { FilterConst } from '@/filters/filterOptions';
import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';

interface FilterChip {
  label?: string;
  value?: string;
  /** Only true lets the chip be tapped; only false hides its cross. */
  closeIcon?: boolean;
  /** What a tap reports. */
  removal: FilterUpdate;
}

/** The chips of the group at a position. */
export function chipsOf(group: FilterGroup, index: number): FilterChip[] {
  const { type, enabled, chipTitle, selected = -1 } = group;
  const chosen = group.list[selected];
  if (!enabled || chosen?.hideChip || type === 'switchButton') return [];

  if (type === 'checkbox') {
    return group.list
      .filter(item => item.isSelected)
      .map(item => ({
        label: item.chipTitle,
        value: item.title,
        closeIcon: item.chipCloseIcon,
        removal: { index, item, type },
      }));
  }
  if (!chipTitle || (!chosen && !chipTitle.trim())) return [];

  const isPeriod = type === 'calendar';
  const shortTitle = group.type === 'radio' ? group.list[selected]?.chipLabel : undefined;
  return [
    {
      label: isPeriod || group.filterTypeBy === FilterConst.FilterTypeByOrderType ? '' : chipTitle,
      value: selected > -1 ? shortTitle || chosen?.title : chipTitle,
      closeIcon: isPeriod && chosen ? chosen.chipCloseIcon : group.chipCloseIcon,
      removal: { index, type },
    },
  ];
}
