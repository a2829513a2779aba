import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';

import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { createHistoryFilterRequest, type HistoryRequest } from '@/features/orders/history/list/historyFilters';
import { sortAndPeriodGroups } from '@/features/orders/history/list/historyGroups';
import type { FilterGroup, FilterUpdate } from '@/filters/filterTypes';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { applyFilterUpdate, collapseAll, countFilters, toggleExpanded, withTextsOf } from '@/hooks/multiFilter/groups';

interface Sheet {
  isOpen?: boolean;
  /** Missing while they are the defaults. */
  groups?: FilterGroup[];
  /** Missing until a filter is applied, and again once a clear was. */
  applied?: FilterGroup[];
  /** Since the sheet was opened. */
  isChanged?: boolean;
  canClear?: boolean;
}

/** Sort order and period of the past orders. Only Show results changes `request`, and no filter outlives a visit. */
export function useEasyOrderFilter() {
  const { Translate: texts, CalendarTranslation } = useTranslate();
  const { API_SITE_ID } = useEnv();
  const dateTimeFunc = useDateTime();
  const [sheet, setSheet] = useState<Sheet>({});
  const [request, setRequest] = useState<HistoryRequest>({});
  /** Show results loads again, also when it asks for the same orders. */
  const [showings, setShowings] = useState(0);

  useFocusEffect(
    useCallback(
      () => () => {
        setSheet({});
        setRequest({});
      },
      [],
    ),
  );

  const defaults = sortAndPeriodGroups({ Translate: texts, CalendarTranslation });
  const filterArray = withTextsOf(sheet.groups ?? defaults, defaults);
  const change = (changes: Sheet) => setSheet(last => ({ ...last, ...changes }));

  return {
    request,
    showings,
    // The sort order, which is always in force, does not count here.
    badgeCount: countFilters(sheet.applied ?? []) - 1,
    onShowFilterModal: () => change({ isOpen: true, isChanged: false, canClear: !!sheet.applied }),
    sheet: {
      visible: !!sheet.isOpen,
      filterArray,
      translate: CalendarTranslation,
      isSubmitDisabled: !sheet.isChanged,
      isClearDisabled: !sheet.canClear,
      onToggleExpand: (index: number) => change({ groups: toggleExpanded(filterArray, index) }),
      updateFilterArray: (update: FilterUpdate) =>
        change({ groups: applyFilterUpdate(filterArray, update), isChanged: true, canClear: true }),
      onClearAll: () => change({ groups: undefined, isChanged: true, canClear: false }),
      onShowResult() {
        const applied = collapseAll(filterArray);
        const wanted = createHistoryFilterRequest({ filterArray: applied, dateTimeFunc });
        change({ isOpen: false, groups: applied, applied: sheet.canClear ? applied : undefined });
        setRequest(wanted);
        setShowings(count => count + 1);
      },
      onCloseFilterModal() {
        const dropsChanges = addFeatureForCountry(keysForFeatureAddition.maintainFilterEasyOrder, API_SITE_ID);
        const { applied } = sheet;
        if (dropsChanges) setSheet({ groups: applied, applied });
        else change({ isOpen: false, groups: collapseAll(filterArray) });
      },
    },
  };
}
