import { useFeatureIsOn } from '@growthbook/growthbook-react';
import { useEffect, useReducer, useRef } from 'react';

import { useEnv } from '@/config/build';
import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { useContent } from '@/content/useContent';
import { promotionsCleared } from '@/features/catalogue/actions';
import { failuresOf, isCEStore, nextStep, type Progress, readinessOf } from '@/features/catalogue/loading/nextStep';
import {
  bindPromotions,
  dropNeedlessChoice,
  priceCatalogue,
  publishStoreBanners,
} from '@/features/catalogue/loading/steps';
import { publishBanners } from '@/features/catalogue/promotions/loaders';
import { getSplitOrderDecisionTableAction, updateSplitRuleAction } from '@/features/orders/splitRules';
import { session } from '@/features/session/session';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useReduxApi } from '@/hooks/useReduxApi';
import { atMost } from '@/state/calls/atMost';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { keepTrying } from '@/state/calls/keepTrying';
import { requestConfig } from '@/state/calls/requestConfig';
import { unasked } from '@/state/calls/unasked';
import { currentStoreId } from '@/state/currentStoreId';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { customData, startCustomTimer, stopCustomTimer } from '@/state/instrumentation';
import { showOverlayAction } from '@/state/popups/overlay';

import { useProduct } from './useProduct';
import { usePromotion } from './usePromotion';

/** A reward in the basket is checked against the redeemed ones: when it comes in, and for each catalogue. */
function useRedeemedRewards(load: () => unknown): void {
  const { getState } = useAppStore();
  const holdsReward = useAppSelector(state => state.productCart.productsData.some(({ item }) => item?.isRewardProduct));
  const isLoading = useAppSelector(state => state.product.loading);
  useEffect(() => {
    // The catalogue's load may have begun since this was drawn; its end asks then.
    if (holdsReward && !isLoading && !getState().product.loading) unasked(load);
  }, [holdsReward, isLoading, getState, load]);
}

const today = () => new Date().toDateString();

/** Takes the steps of `nextStep`, so that the current store always gets its priced catalogue. The app has one. */
export function useCatalogueLoading() {
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const { API_SITE_ID: siteId } = useEnv();
  const products = useProduct();
  const { getAllProductPromotions } = usePromotion();
  const { handleAllContent, handleAllContentWithToken } = useContent();
  const { hasSplitRules } = useLocalFeatureFlag();
  const { ProductCatalog_UseCategoriesAPI: hasRouteTypes } = useFeatureFlagHook();
  const freeGoodRewardFlag = useFeatureIsOn(growthBookFeatureFlags.FREE_GOOD_REWARD_PRODUCT);
  // No state of React's: a step must see at once what the last one did, or it would be taken twice.
  const latest = useRef<Progress>(undefined);
  const [, redraw] = useReducer(count => count + 1, 0);
  /** Who waits for the loading to come to an end. */
  const waiting = useRef<(() => void)[]>([]);
  /** Counts the loads of everything: what a message has loaded comes too late once a newer one has begun. */
  const loads = useRef(0);

  /** What ends after another store was opened says nothing about that one. */
  function note({ storeId, signIn }: Progress, change: Partial<Progress>): void {
    const now = latest.current;
    if (now?.storeId !== storeId || now.signIn !== signIn) return;
    latest.current = { ...now, ...change };
    redraw();
  }

  const languageNow = () => getState().global.currentLanguage;

  /** Adds the user's language to what everyone sees. */
  function loadPublicContent(progress: Progress): void {
    const language = languageNow();
    note(progress, { publicContent: language, hasPublicContentFailed: false });
    handleAllContent({ locale: language, refresh: false }).then(list =>
      note(progress, { hasPublicContentFailed: !list }),
    );
  }

  /** What is priced meanwhile waits for it, or goes by the content that stands. */
  async function loadContent(progress: Progress, isWaitedFor = true): Promise<void> {
    const language = languageNow();
    if (isWaitedFor) note(progress, { content: 'loading' });
    await handleAllContentWithToken({ locale: language || undefined });
    note(progress, { content: { language } });
  }

  async function loadPricedProducts(progress: Progress, mayReplace?: () => boolean): Promise<boolean> {
    note(progress, { names: undefined });
    const haveCome = await products.getAllProductsBFF(mayReplace);
    note(progress, { names: languageNow() });
    return haveCome;
  }

  function loadRouteTypes(progress: Progress): void {
    note(progress, { routeTypes: 'loading' });
    products.loadAllCategories().then(isLoaded => note(progress, { routeTypes: isLoaded ? 'loaded' : 'failed' }));
  }

  function open(): void {
    const { isProductBff } = products;
    const storeId = currentStoreId(getState());
    const { signIn } = getState().user;
    const isCE = isCEStore(getState());
    const splitRule = hasSplitRules && !isCE ? 'wanted' : 'none';
    const opened: Progress = {
      storeId,
      signIn,
      day: today(),
      isCE,
      isProductBff,
      splitRule,
      routeTypes: 'none',
      content: 'loading',
      isPriced: false,
    };
    latest.current = opened;
    loads.current += 1;
    redraw();

    startCustomTimer(customData.Home_API);
    dispatch(publishBanners());
    if (isCE) dispatch(promotionsCleared());
    else if (!isProductBff) getAllProductPromotions(storeId);
    if (isProductBff) {
      loadPricedProducts(opened);
      stopCustomTimer(customData.Home_API);
    } else products.getAllProducts();
    // Not earlier: the start of a products load takes the rule's mark away.
    if (hasSplitRules && isCE) dispatch(updateSplitRuleAction(null));
    if (hasRouteTypes) loadRouteTypes(opened);
    else dispatch(dropNeedlessChoice(siteId));
    loadContent(opened);
  }

  async function price(progress: Progress): Promise<void> {
    const pricing = Symbol('pricing');
    note(progress, { pricing });
    const isUnderWay = () => latest.current?.pricing === pricing;
    const isDue = () => isUnderWay() && nextStep(getState(), latest.current) === 'price';
    const isPriced = await dispatch(priceCatalogue(freeGoodRewardFlag, isDue));
    // When it was ended before, the next drawing begins another if one is due.
    if (isUnderWay()) note(progress, { isPriced, pricing: undefined });
  }

  function takeStep(): void {
    const progress = latest.current;
    const step = nextStep(getState(), progress);
    if (step === 'open') open();
    if (!progress) return;
    switch (step) {
      case 'loadPublicContent':
        loadPublicContent(progress);
        return;
      case 'loadContent':
        loadContent(progress);
        return;
      case 'loadNames':
        loadPricedProducts(progress);
        return;
      case 'askSplitRule':
        note(progress, { splitRule: 'loading' });
        dispatchApi(getSplitOrderDecisionTableAction).then(() => note(progress, { splitRule: 'asked' }));
        return;
      case 'bindPromotions':
        note(progress, dispatch(bindPromotions(progress)));
        return;
      case 'publishBanners':
        note(progress, dispatch(publishStoreBanners(progress)));
        return;
      case 'price':
        if (!progress.pricing) price(progress);
        return;
    }
  }

  /** Repeats the loads that failed. */
  function askAgain(): void {
    const progress = latest.current;
    if (!progress) return;
    const failures = failuresOf(getState(), progress);
    if (failures.products) {
      open();
      return;
    }
    if (failures.rules) getAllProductPromotions(progress.storeId);
    if (failures.publicContent) loadPublicContent(progress);
    if (failures.content) loadContent(progress);
    if (failures.splitRule) note(progress, { splitRule: 'wanted' });
    if (failures.routeTypes) loadRouteTypes(progress);
  }

  const isReadyForOrder = () => readinessOf(getState(), latest.current) === 'ready';

  // Drawn again when a step falls due, and after each that was taken.
  useAppSelector(state => nextStep(state, latest.current));
  useEffect(takeStep);
  useRedeemedRewards(products.getRewardProducts);

  const readiness = useAppSelector(state => readinessOf(state, latest.current));
  useEffect(() => {
    if (readiness !== 'loading') for (const goOn of waiting.current.splice(0)) goOn();
  });

  return {
    askAgain,
    /**
     * Something new is there, unless what is on its way brings it. What stands goes only when that has come: the basket
     * may be priced with it. While it must not change at all, it becomes as good as another day's.
     */
    loadNews(isLocked: () => boolean): void {
      const progress = latest.current;
      const readiness = readinessOf(getState(), progress);
      if (!progress || readiness === 'loading') return;
      const own = ++loads.current;
      const mayReplace = () => {
        if (own !== loads.current) return false;
        if (!isLocked()) return true;
        note(progress, { day: '' });
        return false;
      };
      if (!mayReplace()) return;
      if (readiness === 'failed') {
        open();
        return;
      }
      // The next order is to have the new promotion, and the content may take its time.
      loadContent(progress, false);
      const begun = requestConfig(getState());
      // A sign-out closes the tabs that began it, and the count of loads with them.
      const isWanted = () => isStillWanted(begun, getState()) && mayReplace();
      const load = (attempt: () => Promise<unknown>) =>
        keepTrying(async () => {
          const hasCome = await unasked(attempt);
          if (!hasCome) await session.refusalsAnswered();
          return hasCome;
        }, isWanted);
      if (progress.isProductBff) {
        load(() => loadPricedProducts(progress, mayReplace));
        return;
      }
      if (!progress.isCE) load(() => getAllProductPromotions(progress.storeId, mayReplace));
      load(async () => {
        const haveCome = await products.getAllProducts(mayReplace);
        // Rules that came first are bound to the last products.
        if (haveCome) note(progress, { published: undefined });
        return haveCome;
      });
    },
    /** Loads everything anew when it is another day's. */
    renewForToday(): void {
      if (latest.current && latest.current.day !== today()) open();
    },
    isReadyForOrder,
    /** Repeats what failed and waits for the new prices. When they do not come, the user is told, and it resolves false. */
    async prepareForOrder(): Promise<boolean> {
      askAgain();
      if (readinessOf(getState(), latest.current) === 'loading') {
        await atMost(new Promise<void>(resolve => waiting.current.push(resolve)));
      }
      if (isReadyForOrder()) return true;
      dispatch(showOverlayAction());
      if (latest.current) note(latest.current, { isToldOfFailure: true });
      return false;
    },
  };
}
