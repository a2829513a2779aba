/*
 * Carries out the tasks that the registration flow returns, as thunks over the Redux store. A task
 * with an outcome calls the back end and wraps the result in the event that the flow expects next;
 * the others act at once and resolve `undefined`. Market, flags and stored registration data are
 * read anew for each task. Nothing is caught here, so a dispatch that rejects also rejects the
 * promise given to the caller.
 */
import { useEnv } from '@/config/build';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { sendMailCode } from '@/features/codes/phoneCodes';
import { report } from '@/features/registration/reports';
import { mobileSuffix } from '@/features/session/signIn/provider';
import { leaveSignedOut, resetToScreen } from '@/features/session/signIn/screens';
import { updateCurrentStoreAction } from '@/features/session/stores/stores';
import {
  emailToCallCenterAction,
  getStoreDetailAction,
  verifyMobileProfileAction,
  verifyUserProfileAction,
} from '@/features/session/verification/registration';
import { requestConfig } from '@/state/calls/requestConfig';
import { StorageService } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import { identityRequest, phoneFirstRequest, phoneRequest, storeSearch } from './checkRequests';
import type { RegistrationEvent, RegistrationTask } from './registrationFlow';

/** Does what the flow asks for, and resolves the event that tells how it ended, if one waits for that. */
export const perform =
  (task: RegistrationTask): AppThunk<Promise<RegistrationEvent | undefined>> =>
  async (dispatch, getState) => {
    const { API_SITE_ID: siteId } = useEnv();
    const { isChile } = useLocalFeatureFlag();
    // The empty object lets the cases below read fields such as `taxId` even when no registration
    // data is stored.
    const accepted = getState().user.userRegistrationData ?? {};
    const suffix = mobileSuffix(getState());
    // A function rather than a value, so that the configuration is built from the state at the
    // moment of the call. In `checkIdentity` that is after the current store has been updated.
    const config = () => requestConfig(getState());

    switch (task.do) {
      case 'checkIdentity': {
        const { values } = task;
        StorageService.setLocalItem('shownOnboardingModal', false);
        // Has to be dispatched before the request below, whose configuration is built from the
        // state that this changes.
        if (isChile) dispatch(updateCurrentStoreAction({ storeId: values.sapNumber }));
        const result = await dispatch(verifyUserProfileAction(identityRequest(siteId, values), config()));
        return { type: 'identityChecked', taxId: values.personalId, result };
      }
      case 'checkPhone': {
        const { phone } = task;
        const request = phoneRequest(siteId, accepted, phone, suffix);
        return { type: 'phoneChecked', phone, result: await dispatch(verifyMobileProfileAction(request, config())) };
      }
      case 'checkPair': {
        const { values } = task;
        const result = await dispatch(verifyMobileProfileAction(phoneFirstRequest(siteId, values, suffix), config()));
        return { type: 'pairChecked', phone: values.phoneNumber, result };
      }
      case 'askCallCenter': {
        const request = { taxId: task.values.id, phone: task.values.phoneNumber };
        return { type: 'callCenterAnswered', result: await dispatch(emailToCallCenterAction(request, config())) };
      }
      case 'sendMailCode': {
        const request = { mobile: task.phone, email: task.email };
        return { type: 'mailCodeSent', result: await dispatch(sendMailCode(request, config())) };
      }
      case 'findStores': {
        // Chile takes the tax id from the stored registration data; the other markets use the one
        // that the flow collected.
        const taxId = isChile ? accepted.taxId : task.taxId;
        // Without a tax id no request is made, because `&&` stops at the missing or empty value.
        const stores =
          taxId && (await dispatch(getStoreDetailAction(storeSearch(siteId, taxId, task.phone), config())));
        // An empty list still counts as an answer and is passed on as `storesFound`. Without an id
        // or a result there is no event, and the flow keeps the empty list it set when the code
        // was accepted.
        return stores ? { type: 'storesFound', stores } : undefined;
      }

      case 'leave':
        leaveSignedOut();
        break;
      case 'openLandingPage':
        // Once the popup's window has been told to go.
        setTimeout(() => resetToScreen(views.welcome));
        break;
      case 'report':
        report(task.about, task.text);
    }
    // Reached by the tasks that `break` out of the switch, which have no outcome to tell.
    return undefined;
  };
