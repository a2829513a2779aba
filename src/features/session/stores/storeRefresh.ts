import { JiraStatus } from '@/config/constants/account';
import type { FeatureFlags } from '@/config/flags/featureFlags';
import { getStoreName } from '@/features/session/stores/storeNames';
import type { Store, StoreState } from '@/features/session/types';

import { setPermissionForAFHStore } from './storeRights';

export interface AccountLoadOptions {
  /** The default store becomes the current one. */
  updateCurrentStore?: boolean;
  /** The user signs in: with one store only, that is reported. */
  isLogin?: boolean;
  /** The same user goes on: the store in use stays while the account has it. */
  isRenewal?: boolean;
  /** Asks past the back end's cache. */
  skipCache?: boolean;
}

export interface StoreRefreshParams {
  options?: AccountLoadOptions;
  /** The current store takes the place of the default one. */
  useCurrentAsDefault?: boolean;
}

/** By hand or silently: what the account says then is newer than what the app holds. */
export const isSignIn = ({ options, useCurrentAsDefault }: StoreRefreshParams) =>
  Boolean(options?.updateCurrentStore && !useCurrentAsDefault);

/** Only a sign-in by hand begins anew; whatever else loads the account goes on with the stores that are there. */
export const beginsAnew = (params: StoreRefreshParams) => isSignIn(params) && !params.options?.isRenewal;

type MarketSwitches = Pick<FeatureFlags, 'isJiraStatusAPICall' | 'updateDOPermissionAFH'>;

/** A store without a status has not been checked yet. */
const isEnrolled = ({ enrolledJiraStatus: status }: Store) => !status || status === JiraStatus.Done;

interface RefreshContext extends StoreRefreshParams {
  currentStoreId: string | null;
  market: MarketSwitches;
}

interface DefaultStore {
  store: Store;
  /** The user works for it already; else its mark chose it. */
  isInUse: boolean;
}

function chooseDefaultStore(stores: readonly Store[], context: RefreshContext): DefaultStore | undefined {
  const { currentStoreId, useCurrentAsDefault, options, market } = context;
  if (stores.length > 1) {
    const current = stores.find(store => store.storeId === currentStoreId);
    if (current && (useCurrentAsDefault || options?.isRenewal)) return { store: current, isInUse: true };
    if (useCurrentAsDefault) return undefined;
  }
  const marked = stores.find(store => store.default && (isEnrolled(store) || !market.isJiraStatusAPICall));
  return marked && { store: marked, isInUse: false };
}

export interface FetchedStores {
  /** As the app shows them. */
  stores: Store[];
  defaultStore?: Store;
  /** With true the default store becomes the current one. */
  updateCurrentStore?: boolean;
}

type RefreshedStores = FetchedStores & { defaultStore: Store };

/** What the stores of an account mean for the app; nothing when none of them can be the default one. */
export function refreshStores(stores: readonly Store[], context: RefreshContext): RefreshedStores | undefined {
  const chosen = chooseDefaultStore(stores, context);
  if (!chosen) return undefined;

  const withRights = (store: Store): Store => ({
    ...store,
    ...setPermissionForAFHStore(store, context.market.updateDOPermissionAFH),
  });
  const isOnlyStore = stores.length === 1;
  const defaultStore = withRights(chosen.store);
  // It only stands in until the user has chosen among several, and must not warn of its blocks before.
  const isStandIn = !isOnlyStore && !chosen.isInUse;
  const { updateCurrentStore } = context.options ?? {};
  return {
    stores: stores.map(store => ({ ...withRights(store), name: getStoreName(store) })),
    defaultStore: isStandIn ? { ...defaultStore, creditBlock: 'no', salesBlockStatus: false } : defaultStore,
    updateCurrentStore: updateCurrentStore === undefined ? undefined : updateCurrentStore || isOnlyStore,
  };
}

/** The stores with the balance that the app holds of the current one. */
export const withHeldBalance = (
  stores: readonly Store[],
  { currentStore }: Pick<StoreState, 'currentStore'>,
): Store[] =>
  stores.map(store => (store.storeId === currentStore.storeId ? { ...store, points: currentStore.points } : store));

/** Whether the store in use left the account, so that the user has to choose one of the others. */
export const isStoreGone = ({ stores, currentStoreId }: Pick<StoreState, 'stores' | 'currentStoreId'>): boolean =>
  stores.length > 1 && currentStoreId !== null && !stores.some(store => store.storeId === currentStoreId);
