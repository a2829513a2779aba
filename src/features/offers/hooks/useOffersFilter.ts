/*
 * Keeps the ticks of the offers' filter and the means to undo them. Changes stay in the sheet
 * until the user asks for results, which saves them as the new backup and calls `load`. Closing
 * the sheet instead puts the backup back.
 */
import { useState } from 'react';

import { getLoyaltyFilterTypeObj } from '@/filters/filterGroups';
import { LoyaltyTypeOptionArr } from '@/filters/filterOptions';
import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import {
  applyFilterUpdate,
  tickedValues,
  toggleExpanded,
  withCheckBoxes,
  withTextsOf,
} from '@/hooks/multiFilter/groups';

/** The offers' filter sheet. `load` gets "true" or "false" for the one ticked option, else the empty text. */
export function useOffersFilter(load: (code: string) => void) {
  const { Translate, OffersViewTranslation, CalendarTranslation } = useTranslate();
  // A function, so that each call builds fresh groups with the texts of the current language.
  const defaults = () => [getLoyaltyFilterTypeObj(OffersViewTranslation, Translate, 0)];
  const [groups, setGroups] = useState(defaults);
  // What a close without results goes back to.
  const [backup, setBackup] = useState<FilterGroup[]>();
  const [disabled, setDisabled] = useState({ isClearDisabled: true, isSubmitDisabled: true });
  const [visible, setVisible] = useState(false);

  // One ticked option is passed as text, such as "true". None or both ticked give '', as neither
  // narrows the offers.
  function apply() {
    const ticked = tickedValues(groups);
    load(ticked.length === 1 ? String(ticked[0]) : '');
  }

  return {
    untick() {
      setGroups(defaults());
      setBackup(undefined);
    },
    open() {
      // A backup means there were earlier changes or results, so clearing is possible at once,
      // while submitting waits for a change.
      if (backup) setDisabled({ isClearDisabled: false, isSubmitDisabled: true });
      setVisible(true);
    },
    sheet: {
      visible,
      ...disabled,
      translate: CalendarTranslation,
      filterArray: withCheckBoxes(withTextsOf(groups, defaults()), LoyaltyTypeOptionArr(OffersViewTranslation)),
      updateFilterArray(update: FilterUpdate) {
        // Only the first change saves the groups. After two ticks in a row the backup is still the
        // state before the first, and closing undoes both.
        setBackup(backup ?? groups);
        setGroups(applyFilterUpdate(groups, update));
        setDisabled({ isClearDisabled: false, isSubmitDisabled: false });
      },
      onToggleExpand: (index: number) => setGroups(toggleExpanded(groups, index)),
      // Leaves the backup alone and loads nothing: closing now brings the ticks back, and only
      // showing results applies the clearing.
      onClearAll() {
        setGroups(defaults());
        setDisabled({ isClearDisabled: true, isSubmitDisabled: false });
      },
      onShowResult() {
        // These ticks now belong to the loaded list, so a later close returns to them.
        setBackup(groups);
        setVisible(false);
        apply();
      },
      onCloseFilterModal() {
        setVisible(false);
        // Restoring needs no load, because the list still matches the backup.
        if (backup) setGroups(backup);
        else apply();
      },
    },
  };
}
