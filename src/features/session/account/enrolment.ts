import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { JiraAPI } from '@/api/services/stores';
import { listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { GetDefaultStore } from '@/features/session/stores/storeList';
import type { StoreRefreshParams } from '@/features/session/stores/storeRefresh';
import { fetchStoreSuccess, updateStoreWithJiraDetails } from '@/features/session/stores/stores';
import type { Store } from '@/features/session/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { jiraApiCalledAction } from '@/state/popups/modal';
import type { AppThunk } from '@/state/types';

type Enrolment = Pick<Store, 'enrolledJiraStatus' | 'issueLink'>;

interface StoreEnrolmentStatus {
  tin?: (Enrolment & { taxId: string })[] | null;
}

const enrolmentShape = recordOf({ tin: v.nullish(listOf()) });

/** How far the enrolment of a store is. It is checked by tax id, not by store. */
function enrolmentOf({ taxId }: Store, { tin }: StoreEnrolmentStatus): Enrolment {
  const entry = tin?.find(candidate => candidate.taxId === taxId);
  return { enrolledJiraStatus: entry?.enrolledJiraStatus ?? null, issueLink: entry?.issueLink ?? null };
}

interface EnrolmentRequest extends StoreRefreshParams {
  storeData: readonly Store[];
}

/** Refreshes the stores of an account that was just loaded. Resolves them, an empty list when nothing is known. */
export const getJiraStatusAction =
  ({ storeData, ...params }: EnrolmentRequest, config: RequestConfig): AppThunk<Promise<Store[]>> =>
  async (dispatch, getState) => {
    const answer = await outcome(JiraAPI.getJiraStatus<StoreEnrolmentStatus>(config), enrolmentShape);
    if (!isStillWanted(config, getState(), 'signIn')) return [];
    if (!answer.ok) return [];
    const stores = storeData.map(store => ({ ...enrolmentOf(store, answer.data), ...store }));
    if (dispatch(fetchStoreSuccess(stores, params, config))) return stores;

    // No store is enrolled: who signs in is told so, for which their states have to be known.
    const heldBack = GetDefaultStore(stores);
    if (!heldBack) return [];
    dispatch(updateStoreWithJiraDetails(stores, { currentStoreId: heldBack.storeId, options: params.options }));
    return stores;
  };

interface EnrolmentUpdate {
  storeData: readonly Store[];
  currentStoreId: string | null;
  options?: { updateCurrentStore?: boolean };
}

/** Refreshes stores that the app has already. Resolves them, an empty list when nothing is known. */
export const updateJiraStatusAction =
  ({ storeData, ...params }: EnrolmentUpdate, config: RequestConfig): AppThunk<Promise<Store[]>> =>
  async (dispatch, getState) => {
    const answer = await outcome(JiraAPI.getJiraStatus<StoreEnrolmentStatus>(config), enrolmentShape);
    if (!isStillWanted(config, getState(), 'signIn')) return [];
    if (answer.ok || !answer.rejected) dispatch(jiraApiCalledAction());
    if (!answer.ok) return [];
    const stores = storeData.map(store => ({ ...store, ...enrolmentOf(store, answer.data) }));
    dispatch(updateStoreWithJiraDetails(stores, params));
    return stores;
  };
