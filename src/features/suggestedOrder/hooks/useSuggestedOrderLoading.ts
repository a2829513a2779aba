import { useEffect, useRef } from 'react';

import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { awaitsProcessing, processIfDue } from '@/features/suggestedOrder/processing';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useStableHandler } from '@/hooks/useStableHandler';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

import { useHasSuggestionService } from './useHasSuggestionService';

const everything = { isTurkey: false };

/** Loads each store's recommendations. The app has one, beside the tabs. */
export function useSuggestedOrderLoading() {
  const dispatch = useAppDispatch();
  const { getSuggestedOrder } = useProduct();
  const { Config_HasSOFromCDN: cacheFirst } = useFeatureFlagHook();
  const { isMexico, suggestedOrderByCategory } = useLocalFeatureFlag();
  const storeId = useAppSelector(state => (state.user.loginstatus ? currentStoreId(state) : undefined));
  const signIn = useAppSelector(state => state.user.signIn);
  const hasService = useHasSuggestionService();

  const latest = useRef({ hasFailed: false });
  const load = useStableHandler(async (isRepeated: boolean) => {
    if (!storeId || !hasService) return;
    const begun = { hasFailed: false };
    latest.current = begun;
    begun.hasFailed = !(await getSuggestedOrder(Boolean(cacheFirst), isRepeated));
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: an answer for an earlier sign-in is dropped.
  useEffect(() => {
    load(false);
  }, [storeId, signIn, hasService, load]);

  // The express card and the banner of the categories are made of the lines; elsewhere a press asks for them.
  const isDue = useAppSelector(
    state => (isMexico || suggestedOrderByCategory) && awaitsProcessing(state.productCart, everything),
  );
  useEffect(() => {
    if (isDue) dispatch(processIfDue(everything));
  });

  return {
    /** Repeats a load that failed. */
    askAgain(): void {
      if (latest.current.hasFailed) load(true);
    },
  };
}
