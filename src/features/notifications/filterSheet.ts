/*
 * Keeps the state of the notification filter sheet as a reducer: newFilterSheet makes the first
 * state, and filterSheet answers each event with the next one. Edits go into groups, backup holds
 * the groups to return to, and applied is the selection in force. Closing by itself keeps the
 * edits; 'undone' is the separate event that puts the backup back.
 */
import { FILTER_TYPE } from '@/filters/filterOptions';
import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';
import { SortOptionArrWithoutDesc } from '@/filters/sorting';
import { applyFilterUpdate, clearFilters } from '@/hooks/multiFilter/groups';
import { NOTIFICATION_STATE, NotificationTypeFilterOptionArr } from '@/state/notifications/notificationTypes';
import type { Translations } from '@/translations/useTranslation';
import { SortType } from '@/utils/sortType';

type Groups = readonly FilterGroup[];

export interface FilterSheet {
  isOpen: boolean;
  /** As being edited: the order first, then the read state. */
  groups: Groups;
  /** What a close without results goes back to. */
  backup: Groups;
  /** Nothing while the list is as it was stored. */
  applied?: ReturnType<typeof selectionOf>;
  canClear: boolean;
  canShow: boolean;
}

type FilterSheetEvent =
  | { type: 'opened' | 'cleared' | 'shown' | 'closed' | 'undone' }
  | { type: 'updated'; update: FilterUpdate }
  | { type: 'toggled'; index: number };

/**
 * Indexed by the choice in the second group, so the order must match the options of
 * NotificationTypeFilterOptionArr: 2 stands for UNREAD.
 */
const states = [NOTIFICATION_STATE.ALL, NOTIFICATION_STATE.READ, NOTIFICATION_STATE.UNREAD];

/**
 * Reads the groups by position, so their order matters. Choices of 1 and 2 give ATOZ with UNREAD;
 * a missing group falls back to ZTOA or to ALL.
 */
const selectionOf = ([order, state]: Groups) => ({
  sort: order?.selected ? SortType.ATOZ : SortType.ZTOA,
  state: states[state?.selected ?? 0] ?? NOTIFICATION_STATE.ALL,
});

/**
 * Also true for an empty array, so an empty backup counts as default when 'shown' asks.
 */
const areDefault = (groups: Groups) => groups.every(({ selected, defaultValue }) => selected === defaultValue);

export function newFilterSheet({
  Translate,
  NotificationTranslation: texts,
}: Pick<Translations, 'Translate' | 'NotificationTranslation'>): FilterSheet {
  // Shared by both groups. The starting choice equals the default, so a new sheet counts as
  // unchanged.
  const radio = { type: 'radio', enabled: true, expanded: true, defaultValue: 0, selected: 0 } as const;
  const groups: Groups = [
    {
      ...radio,
      feature: 'sort',
      title: Translate.Sort_by,
      chipTitle: `${Translate.Sorted_by}:`,
      chipCloseIcon: false,
      list: SortOptionArrWithoutDesc(texts),
    },
    {
      ...radio,
      feature: FILTER_TYPE.FILTER,
      title: texts.NotificationScreen_FilterBy_State_Header,
      chipTitle: ' ',
      chipCloseIcon: true,
      list: NotificationTypeFilterOptionArr(texts),
    },
  ];
  // An empty backup means that there is nothing to go back to, and 'undone' then returns the sheet
  // as it is.
  return { isOpen: false, groups, backup: [], canClear: false, canShow: false };
}

/** The sheet of the notification centre. Only "shown" changes what the list shows. */
export function filterSheet(sheet: FilterSheet, event: FilterSheetEvent): FilterSheet {
  const { groups, backup, applied } = sheet;
  switch (event.type) {
    case 'opened':
      // Nothing can be shown until an edit is made. Only a read state other than ALL makes the
      // sheet clearable on opening; the order alone does not.
      return { ...sheet, isOpen: true, canShow: false, canClear: selectionOf(groups).state !== NOTIFICATION_STATE.ALL };
    case 'updated': {
      // With nothing applied, an update whose item is falsy is no change and leaves both buttons
      // off. Once a selection is applied, any update turns them on.
      const isChange = Boolean(event.update.item || applied);
      // The first edit saves the groups from before it as the backup and later edits keep that
      // one, so 'undone' takes them all back together.
      const edited = applyFilterUpdate(groups, event.update);
      return {
        ...sheet,
        groups: edited,
        backup: backup.length > 0 ? backup : groups,
        canClear: isChange,
        canShow: isChange,
      };
    }
    case 'toggled':
      return {
        ...sheet,
        groups: groups.map((group, index) => (index === event.index ? { ...group, expanded: !group.expanded } : group)),
      };
    // With unread applied, choices of [0, 2] become [0, 0] while the backup stays, so the clearing
    // can be either shown or undone. With nothing applied the backup is emptied and there is
    // nothing to show.
    case 'cleared':
      return {
        ...sheet,
        groups: clearFilters(groups, groups),
        backup: applied ? backup : [],
        canClear: false,
        canShow: !!applied,
      };
    case 'shown': {
      // The backup has to be default too. After unread is shown, cleared and shown again, groups
      // are at [0, 0] but backup is still at [0, 2], so applied becomes ZTOA with ALL and not
      // undefined.
      const isReset = areDefault(groups) && areDefault(backup);
      return { ...sheet, isOpen: false, backup: groups, applied: isReset ? undefined : selectionOf(groups) };
    }
    case 'closed':
      return { ...sheet, isOpen: false };
    case 'undone':
      return backup.length > 0 ? { ...sheet, groups: backup } : sheet;
  }
}
