/*
 * Drives the history of points: the filter sheet yields a query for the back end and a list of
 * applied groups, usePointsPages loads entries for the query, and these are sorted, narrowed by
 * type and turned into rows on the device. New dates load the history anew, while sort and type
 * only rework what is loaded. When the store changes, filters and query start afresh.
 */
import { useMemo, useState } from 'react';
import { Platform } from 'react-native';

import { useEnv } from '@/config/build';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { views } from '@/config/routes/views';
import { useLanguage } from '@/content/useLanguage';
import { applySortingAndTypes, historyQuery, typeOptions } from '@/features/points/history/filters';
import { GetPoint, type PointsBreakdownRow } from '@/features/points/history/rows';
import { useBalance, useKnownBalance } from '@/features/points/hooks/useBalance';
import { usePointsLinks } from '@/features/points/hooks/usePointsLinks';
import { usePointsPages } from '@/features/points/hooks/usePointsPages';
import type { PointsBreakdownEntry } from '@/features/rewards/types';
import { useStore } from '@/features/stores/hooks/useStore';
import type { FilterGroup } from '@/filters/filterTypes';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useCurrencyFormatter } from '@/hooks/formats/useCurrencyFormatter';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useFurtherPages } from '@/hooks/loading/useFurtherPages';
import { useMultiFilter } from '@/hooks/multiFilter/useMultiFilter';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

/** Builds each entry's row once, so that a further page draws none of those that stand. */
function useRowOf() {
  const { translateTo } = useTranslate();
  const { currentLanguageCode } = useLanguage();
  const allStores = useAppSelector(state => state.store.allStores);
  return useMemo(() => {
    // Rows hang on the entry objects themselves: an entry that stays the same object keeps its
    // row, and one that is dropped can be collected with it. New texts, stores or language start
    // an empty map, since rows are built from all three.
    const rows = new WeakMap<PointsBreakdownEntry, PointsBreakdownRow>();
    return (entry: PointsBreakdownEntry) => {
      const row = rows.get(entry) ?? GetPoint(entry, Platform.OS, translateTo, allStores, currentLanguageCode);
      rows.set(entry, row);
      return row;
    };
  }, [translateTo, allStores, currentLanguageCode]);
}

export function usePointsBreakdown() {
  const { Translate } = useTranslate();
  const { RedirectToView } = useNavigate();
  const { ClubLoyalty_Program } = useFeatureFlagHook();
  const { allStores, currentStore, onTransferYourPoints } = useStore();
  const links = usePointsLinks();
  const balance = useBalance();
  useKnownBalance();
  // A plain boolean in spite of its name. It decides whether the card shows the current store's
  // own points, rounded down so that 12.7 becomes 12, or the balance from useBalance.
  const useStorePicker = addFeatureForCountry(
    keysForFeatureAddition.storePickerForPointsBreakdown,
    useEnv().API_SITE_ID,
  );

  const [applied, setApplied] = useState<readonly FilterGroup[]>([]);
  const [query, setQuery] = useState(() => historyQuery([]));
  const { sheet, badgeCount, onShowFilterModal, onClearAll } = useMultiFilter({
    checkBoxList: typeOptions(Translate),
    listBy(groups) {
      const next = historyQuery(groups);
      setApplied(groups);
      // usePointsPages loads again for each new query object, so an equal period must keep the old
      // one. Turning the sort order round leaves both dates equal and costs no request.
      if (next.date !== query.date || next.endDate !== query.endDate) setQuery(next);
    },
  });

  // In the same drawing, so that the next store's history is loaded once.
  const storeChanges = useAppSelector(state => state.store.changes);
  const [seenChanges, setSeenChanges] = useState(storeChanges);
  // Storing the new count ends the repetition: on the next pass both are equal and the block is
  // skipped. What onClearAll returns becomes the applied list, so sheet and rows agree.
  if (seenChanges !== storeChanges) {
    setSeenChanges(storeChanges);
    setApplied(onClearAll());
    setQuery(historyQuery([]));
  }

  const { entries, isLoading, loadState, further } = usePointsPages(query);
  const rowOf = useRowOf();
  const rows = useMemo(() => applySortingAndTypes(entries, applied).map(rowOf), [entries, applied, rowOf]);
  const [hasHadEntries, setHasHadEntries] = useState(false);
  // Stays true after the first entry, even when a later filter or store gives an empty list. The
  // second condition keeps this from setting state on each render.
  if (entries.length > 0 && !hasHadEntries) setHasHadEntries(true);

  // The ticked types may occur further back only.
  const pages = useFurtherPages({ ...further, rows: rows.length, filter: applied });

  // For loadState a running search comes first, then a failed further page with its own retry, and
  // only then the state of the first load.
  return {
    Translate,
    ClubLoyalty_Program,
    useStorePicker,
    card: {
      translate: Translate,
      currentLanguageCode: useLanguage().currentLanguageCode,
      pointFormat: useCurrencyFormatter().pointFormat,
      totalRewardPoints: useStorePicker ? Math.floor(currentStore.points ?? 0) : balance,
      isMultiStore: allStores.length > 1,
      isTransferYourPoints: !ClubLoyalty_Program && onTransferYourPoints(),
      showTradePointsForRewardButton: !ClubLoyalty_Program,
      handleTradeForRewards: links.RedirectToRewardCatalogueView,
      handleTransferYourPoints: () => RedirectToView(views.TransferPointsView),
      handleLearnHowToEarnPoints: () => RedirectToView(views.faq),
    },
    sheet,
    badgeCount,
    onShowFilterModal,
    hasHadEntries,
    breakdownPointsList: rows,
    isLoading,
    loadState: pages.isSearching ? 'pending' : pages.hasFailed ? { tryAgain: pages.loadMore } : loadState,
    dataLoading: pages.isGrowing,
    /** After a failure only the user's next scroll asks again: the footer that goes moves the list's end too. */
    onEndReached: pages.hasFailed ? undefined : pages.onEndReached,
    retry: pages.hasFailed ? pages.loadMore : undefined,
    redirectToTargets: links.RedirectToTargetView,
  };
}
