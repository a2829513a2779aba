import { RedirectFrom } from '@/config/constants/account';
import { AppLaunchAPITimeoutTime } from '@/config/environment';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import type { ParametersOf } from '@/config/routes/routeParameters';
import { views } from '@/config/routes/views';
import { hasNewTerms } from '@/content/legalDocuments';
import { updateJiraStatusAction } from '@/features/session/account/enrolment';
import { isStoreGone } from '@/features/session/stores/storeRefresh';
import { modalRefs } from '@/hooks/navigation/modalRefs';
import { navigateToScreen, navigationRef } from '@/hooks/navigation/navigationRef';
import { interrupt } from '@/platform/window';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { requestConfig } from '@/state/calls/requestConfig';
import type { ContentItem } from '@/state/global/types';
import { StorageService } from '@/state/storage/StorageService';
import type { AppThunk, RootState } from '@/state/types';

import { openGate, resetToScreen } from './screens';
import { isSignedIn } from './signOut';

/** From where a signed-in user comes: only these two ways lead past the choice of a store. Who is at work has none. */
export type Origin = typeof RedirectFrom.Login | typeof RedirectFrom.Splash;

interface Arrival {
  from?: Origin;
  /** The public content where it is fresher than the state's. */
  content?: readonly ContentItem[];
  /** The state of the stores' enrolment is the last run's. */
  isEnrolmentOld?: boolean;
}

/** Resolves whether the same user is still signed in afterwards. */
const refreshEnrolment = (): AppThunk<Promise<boolean>> => async (dispatch, getState) => {
  const { allStores: storeData, currentStore } = getState().store;
  const request = { storeData, currentStoreId: currentStore.storeId ?? null, options: { updateCurrentStore: true } };
  const config = { ...requestConfig(getState()), timeout: AppLaunchAPITimeoutTime };
  await dispatch(updateJiraStatusAction(request, config));
  return isStillWanted(config, getState(), 'signIn');
};

function hasToChooseStore({ store }: RootState, from: Origin): boolean {
  if (store.stores.length <= 1) return false;
  if (from === RedirectFrom.Login) return true;
  return StorageService.getLocalItem('storeSelector') === true || isStoreGone(store);
}

/** Brings the user back to the choice of a store at the next start, until one is chosen. */
export const markStoreChoice = () => StorageService.setLocalItem('storeSelector', true);

export async function openStoreChoice(...parameters: ParametersOf<typeof views.storeSelection>): Promise<void> {
  await markStoreChoice();
  openGate(views.storeSelection, ...parameters);
}

export const redirectToHome = () => resetToScreen(views.MainTab);

/** For who is at work: the arrow, where there is one, leads back to the page. Over a dialog an iPhone shows no windows. */
function openTermsOverPage(): void {
  modalRefs.closeOnTop(navigationRef);
  navigateToScreen(views.loginTermsAndCondition);
}

/** Leads who is signed in to the first screen: new terms, the choice of a store, or the main tabs. */
export const checkRedirection =
  ({ from, content, isEnrolmentOld = false }: Arrival): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A sign-out can have waited for the same news.
    const interruptUser = (go: () => unknown) => interrupt(() => isSignedIn(getState()) && go());
    if (hasNewTerms(getState(), 'start', content)) {
      if (from) openGate(views.loginTermsAndCondition);
      else interruptUser(openTermsOverPage);
      return;
    }
    if (isEnrolmentOld && useLocalFeatureFlag().isJiraStatusAPICall && !(await dispatch(refreshEnrolment()))) return;
    if (!from) interruptUser(redirectToHome);
    else if (hasToChooseStore(getState(), from)) await openStoreChoice();
    else await redirectToHome();
  };
