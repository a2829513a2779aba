import { useState } from 'react';

import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { joinTexts } from '@/translations/joinTexts';

import { defaultGroups, type FilterTexts, type GroupOptions } from './defaultGroups';
import {
  applyFilterUpdate,
  clearFilters,
  collapseAll,
  countFilters,
  toggleExpanded,
  withCheckBoxes,
  withTextsOf,
} from './groups';

export interface MultiFilterOptions extends GroupOptions {
  /**
   * Shows the list by these groups. Called for the results and at every close, so also with the groups that are in
   * force already: an unchanged query needs no request.
   */
  listBy: (groups: FilterGroup[]) => void;
  /** The entries of `checkBoxList` arrive later, or change with the language. */
  isDynamicCheckBoxList?: boolean;
  /** In place of `Translate` and `CalendarTranslation`. */
  translate?: FilterTexts;
}

export type MultiFilterState = ReturnType<typeof useMultiFilter>;

const bothDisabled = { clearAll: true, showResults: true };

/** Calls back while drawing, so that no frame shows what belongs to the value before. */
function useOnChange(value: unknown, onChange: () => void) {
  const [seen, setSeen] = useState(value);
  if (seen === value) return;
  setSeen(value);
  onChange();
}

/** The state of a list's filter sheet. Spread `sheet` over `MultiFilterBottomSheet`. */
export function useMultiFilter(options: MultiFilterOptions) {
  const { listBy, translate, checkBoxList, isDynamicCheckBoxList = false } = options;
  const texts = useTranslate();
  const defaults = () => defaultGroups(translate ?? joinTexts(texts.Translate, texts.CalendarTranslation), options);

  const [filterArray, setFilterArray] = useState(defaults);
  // What a close without results goes back to; empty while there is nothing to go back to.
  const [backupFilterArray, setBackupFilterArray] = useState<FilterGroup[]>([]);
  const [badgeCount, setBadgeCount] = useState(0);
  const [disableButtons, setDisableButtons] = useState(bothDisabled);
  const [showFilterModal, handleShowFilterModal] = useState(false);
  const hasBackup = backupFilterArray.length > 0;

  const changeBoth = (change: (groups: FilterGroup[]) => FilterGroup[]) => {
    setFilterArray(change);
    setBackupFilterArray(change);
  };
  useOnChange(texts, () => changeBoth(groups => withTextsOf(groups, defaults())));
  // By content: an owner may build its list at each drawing.
  useOnChange(isDynamicCheckBoxList && JSON.stringify(checkBoxList), () => {
    if (isDynamicCheckBoxList && checkBoxList.length > 0) changeBoth(groups => withCheckBoxes(groups, checkBoxList));
  });

  const updateBadgeCount = () => setBadgeCount(countFilters(filterArray));
  const onToggleExpand = (index: number) => setFilterArray(groups => toggleExpanded(groups, index));

  const onShowFilterModal = () => {
    if (hasBackup) {
      setFilterArray(collapseAll);
      setDisableButtons({ clearAll: false, showResults: true });
    }
    handleShowFilterModal(true);
  };

  const onUpdateFilterArray = (update: FilterUpdate) => {
    setFilterArray(groups => applyFilterUpdate(groups, update));
    if (!hasBackup) setBackupFilterArray(filterArray);
    setDisableButtons({ clearAll: false, showResults: false });
  };

  const settleOn = (groups: FilterGroup[]) => {
    setFilterArray(groups);
    handleShowFilterModal(false);
    listBy(groups);
  };
  const onCloseFilterModal = () => settleOn(hasBackup ? backupFilterArray : filterArray);
  const onShowResults = () => {
    if (hasBackup) updateBadgeCount();
    setBackupFilterArray(filterArray);
    settleOn(filterArray);
  };

  /** The list follows when the sheet closes; an owner that wants it at once lists by what this returns. */
  const onClearAll = () => {
    const groups = clearFilters(filterArray, defaults());
    setFilterArray(groups);
    setBackupFilterArray([]);
    setBadgeCount(0);
    setDisableButtons(bothDisabled);
    return groups;
  };

  return {
    filterArray,
    setFilterArray,
    backupFilterArray,
    setBackupFilterArray,
    badgeCount,
    updateBadgeCount,
    disableButtons,
    setDisableButtons,
    showFilterModal,
    handleShowFilterModal,
    onShowFilterModal,
    onToggleExpand,
    onUpdateFilterArray,
    onShowResults,
    onCloseFilterModal,
    onClearAll,
    /** All that the sheet needs but its three titles. */
    sheet: {
      visible: showFilterModal,
      filterArray,
      updateFilterArray: onUpdateFilterArray,
      onToggleExpand,
      onClearAll,
      onShowResult: onShowResults,
      onCloseFilterModal,
      isSubmitDisabled: disableButtons.showResults,
      isClearDisabled: disableButtons.clearAll,
      translate: texts.CalendarTranslation,
    },
  };
}
