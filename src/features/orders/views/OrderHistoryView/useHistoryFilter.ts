import { useState } from 'react';

import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';
import {
  applyFilterUpdate,
  clearFilters,
  countFilters,
  toggleExpanded,
  withCheckBoxes,
  withTextsOf,
} from '@/hooks/multiFilter/groups';

const none: readonly FilterGroup[] = [];

const bothDisabled = { clearAll: true, showResults: true };

/** The same choices in the current language. */
function inWordsOf(groups: readonly FilterGroup[], initial: readonly FilterGroup[]): FilterGroup[] {
  const boxes = initial.find(group => group.type === 'checkbox');
  return withCheckBoxes(withTextsOf(groups, initial), boxes?.type === 'checkbox' ? boxes.list : []);
}

/**
 * The filter sheet of the order history. Unlike other sheets, it keeps what was changed when it is closed without
 * results; `applied` holds the groups that the list follows, none while it is not filtered.
 */
export function useHistoryFilter(initial: readonly FilterGroup[]) {
  const [chosen, setChosen] = useState<readonly FilterGroup[]>();
  const [applied, setApplied] = useState(none);
  // Whether anything was changed since the sheet was last cleared.
  const [isTouched, setIsTouched] = useState(false);
  const [badgeCount, setBadgeCount] = useState(0);
  const [disabled, setDisabled] = useState(bothDisabled);
  const [visible, setVisible] = useState(false);
  const filterArray = chosen ? inWordsOf(chosen, initial) : initial;

  function listBy(groups: readonly FilterGroup[]) {
    setApplied(groups);
    setChosen(filterArray.map(group => ({ ...group, expanded: group.type === 'checkbox' })));
    setVisible(false);
  }

  return {
    applied,
    badgeCount,
    onShowFilterModal() {
      if (isTouched) setDisabled({ clearAll: false, showResults: true });
      setVisible(true);
    },
    /** For another tab, which has groups of its own. */
    startOver() {
      setChosen(undefined);
      setApplied(none);
      setBadgeCount(0);
    },
    sheet: {
      visible,
      filterArray,
      isClearDisabled: disabled.clearAll,
      isSubmitDisabled: disabled.showResults,
      onToggleExpand: (index: number) => setChosen(toggleExpanded(filterArray, index)),
      updateFilterArray(update: FilterUpdate) {
        setChosen(applyFilterUpdate(filterArray, update));
        setIsTouched(true);
        setDisabled({ clearAll: false, showResults: false });
      },
      onClearAll() {
        setChosen(clearFilters(filterArray, initial));
        setIsTouched(false);
        setBadgeCount(0);
        setDisabled(bothDisabled);
      },
      onShowResult() {
        // Here the sort order does not count.
        setBadgeCount(countFilters(filterArray) - 1);
        listBy(filterArray);
      },
      onCloseFilterModal: () => (isTouched ? setVisible(false) : listBy(none)),
    },
  };
}
