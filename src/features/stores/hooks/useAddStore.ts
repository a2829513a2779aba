import { useEffect, useRef, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { useEnv } from '@/config/build';
import { responseStatus } from '@/config/codes/responseStatus';
import { ToastType } from '@/config/codes/toastTypes';
import { UserIdType } from '@/config/constants/app';
import { addFeatureForCountry } from '@/config/flags/featureFlags';
import { keysForFeatureAddition } from '@/config/flags/featureTables';
import { addNewStoreAction } from '@/features/orders/requests';
import { useUser } from '@/features/session/hooks/useUser';
import { newStoreRules } from '@/features/stores/storeFields';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useValidation } from '@/hooks/forms/useValidation';
import { useAwaitedAnswer } from '@/hooks/navigation/useAwaitedAnswer';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useToast } from '@/hooks/toasts/useToast';
import { useReduxApi } from '@/hooks/useReduxApi';
import { atMost } from '@/state/calls/atMost';
import { useAppSelector, useAppStore } from '@/state/hooks';

export function useAddStore(isCustomerID?: boolean) {
  const { API_SITE_ID } = useEnv();
  const { Translate, ErrorTranslation } = useTranslate();
  const { ValidationMessage } = useValidation();
  const { getState } = useAppStore();
  const { dispatchApi } = useReduxApi();
  const { handleGetUserDetail } = useUser();
  const { GoBack } = useNavigate();
  const { showToast } = useToast();
  const userId = useAppSelector(state => state.user.userDetail?.customers?.userId ?? '');
  const language = useAppSelector(state => state.global.currentLanguage);

  const form = useForm({ mode: 'onTouched', defaultValues: { personalId: '', sapNumber: '' } });
  const { personalId = '', sapNumber = '' } = useWatch({ control: form.control });
  const rules = newStoreRules(API_SITE_ID, ValidationMessage, isCustomerID);
  const [loading, setLoading] = useState(false);
  useAwaitedAnswer(loading);
  /** The business code of the failure that is being told, '' for one without. */
  const [errorCode, setErrorCode] = useState<string>();
  /** What the back end turned down with a reason. A call that merely failed can be sent again as it is. */
  const [refused, setRefused] = useState<{ erpId: string; taxId: string }>();

  // biome-ignore lint/correctness/useExhaustiveDependencies: errors would stay in the last language.
  useEffect(() => form.reset(), [language]);

  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function messageFor(code: string): string {
    if (addFeatureForCountry(keysForFeatureAddition.showExistingUserError, API_SITE_ID))
      return Translate.Registration_already_existing_user_errorMessage;
    if (code === responseStatus.STORE_ALREADY_EXISTS) return ErrorTranslation.error_store_already_exists;
    if (code === responseStatus.STORE_DETAILS_INCORRECT) return ErrorTranslation.error_incorrect_store_details;
    return Translate.Authentication_welcome_Incorrect_CNPJ_number_or_Dalvero_code;
  }

  function handleInvalidCredentials(code: string): void {
    setErrorCode(code);
    form.setError('personalId', { type: 'custom', message: '' });
    form.setError('sapNumber', { type: 'custom', message: messageFor(code) });
  }

  /** Resolves whether the account has a store more than the app knew of. */
  async function findNewStore(): Promise<boolean> {
    const idsOf = () => getState().store.allStores.map(({ storeId }) => storeId);
    const known = idsOf();
    // A second time after a failure: nothing else would bring the store into the list.
    await atMost(handleGetUserDetail().then(isLoaded => isLoaded || handleGetUserDetail()));
    return idsOf().some(id => !known.includes(id));
  }

  async function handleAddNewStore(erpId: string, taxId: string): Promise<void> {
    setLoading(true);
    const request = { userIdType: UserIdType.Phone, userId, erpId, taxId };
    const { success, data } = await dispatchApi(addNewStoreAction, { request });
    const body = typeof data === 'string' ? {} : data;
    const code = String(body.errorCode ?? '');
    const isAdded = success && body.success === true;
    // The answer can have been lost, now or at an earlier try, which has added the store.
    const mayBeAdded = isAdded || !code || code === responseStatus.STORE_ALREADY_EXISTS;
    const isFound = mayBeAdded && (await findNewStore());

    if (isAdded || (isFound && !code)) {
      // Who has gone back meanwhile stays where they are.
      if (isOpen.current) GoBack();
      isOpen.current = false;
      showToast({ type: ToastType.ADD_STORE_SUCCESS });
    } else {
      if (code && code !== responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118) setRefused({ erpId, taxId });
      handleInvalidCredentials(code);
    }
    setLoading(false);
  }

  const isRefused = refused?.taxId === personalId && refused.erpId === sapNumber;
  return {
    Translate,
    form,
    rules,
    loading,
    isValid: !isRefused && rules.personalId.check(personalId) === true && rules.sapNumber.check(sapNumber) === true,
    submit: form.handleSubmit(values => handleAddNewStore(values.sapNumber, values.personalId)),
    errorCode,
    closeFailure: () => setErrorCode(undefined),
  };
}
