/*
 * Fills the profile form from the signed-in user's detail, saves it, and leads on to the pages and
 * popups around it. A new detail in the state flows into the form, and a save sends the form's
 * values through saveProfileAction. Closing the account takes two steps: accountDeactivate closes
 * it and opens the 'deleted' popup, and the sign-out waits for handleConfirmBtn.
 */
import { useEffect, useState } from 'react';
import { useForm } from 'react-hook-form';

import { useEnv } from '@/config/build';
import { LoginType } from '@/config/codes/loginVocabulary';
import { removeFeatureFromCountry } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { views } from '@/config/routes/views';
import { closeAccountAction } from '@/features/account/profile/closeAccount';
import { type ProfileRules, type ProfileValues, profileFields } from '@/features/account/profile/profileFields';
import { profileValuesOf, saveProfileAction } from '@/features/account/profile/saveProfile';
import { useUser } from '@/features/session/hooks/useUser';
import { handleLogOut, isSignedIn } from '@/features/session/signIn/signOut';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getMessageFromTemplate } from '@/utils/texts';

/**
 * One name instead of a flag for each popup, so that two can't be open at once; undefined means
 * that none is.
 */
type Popup = 'saved' | 'helpline' | 'confirmDeletion' | 'deleted';

const empty: ProfileValues = { name: '', surname: '', secondLastName: '', email: '' };

export function useEditProfile() {
  // The store itself and not a selected value, so that handleConfirmBtn sees the session as it is
  // at the tap and not as it was at the last render.
  const { getState } = useAppStore();
  const { dispatch, dispatchApi } = useReduxApi();
  const tellOfFailure = useTellOfFailure({ isNews: true });
  const { RedirectToView } = useNavigate();
  const { Translate: texts } = useTranslate();
  const { ValidationMessage: messages } = useValidation();
  const { API_SITE_ID } = useEnv();
  const flags = useFeatureFlagHook();
  const { getUserDetail } = useUser();
  // Whoever has not signed in through Google counts as having a password, also while no login type
  // is known.
  const hasPassword = useAppSelector(state => state.user.loginType !== LoginType.Google);
  const [popup, setPopup] = useState<Popup>();

  const userDetail = getUserDetail();
  const form = useForm({ mode: 'onTouched', defaultValues: empty });
  const { reset } = form;
  // Runs again whenever the detail is another object. The reset then replaces all values, edits
  // that are not saved yet included.
  useEffect(() => {
    // A tap on a field's error goes back to the default, which has to stay the empty text.
    if (userDetail) reset(profileValuesOf(userDetail), { keepDefaultValues: true });
  }, [userDetail, reset]);

  // A flag that holds anything but a text leaves the list of characters empty, and with it the
  // symbol in the message.
  const characters = typeof flags.Config_CharactersNotAllowed === 'string' ? flags.Config_CharactersNotAllowed : '';
  const rules: ProfileRules = {
    messages,
    refused: {
      characters,
      message: getMessageFromTemplate(messages.Error_Characters_Not_Allowed, { symbol: characters }),
    },
  };

  return {
    texts,
    form,
    rules,
    fields: profileFields(API_SITE_ID),
    mobile: userDetail?.defaultMobile ?? '',
    hasPassword,
    hasPhoto: !removeFeatureFromCountry(keysForFeatureRemoval.ImageUploadOption, API_SITE_ID),
    popup,
    openPopup: (name: Popup) => setPopup(name),
    closePopup: () => setPopup(undefined),

    handleSaveDetails: useSubmit(form, async values => {
      // Nothing here resets the form, so after a failed save the typed values are still there for
      // another try.
      if (await dispatchApi(saveProfileAction, values)) setPopup('saved');
      else tellOfFailure();
    }),
    redirectToResetPassword: () => RedirectToView(views.changePassword),
    onClickChangeEmail: () => RedirectToView(views.changeEmail),
    handleNotYourPhone() {
      if (flags.Profile_PhoneNumberUpdateOffline) setPopup('helpline');
      else RedirectToView(views.phoneNumberUpdateView);
    },
    // The question goes before the request starts, so it can't be answered again during the wait,
    // and after a failure no popup is left open.
    async accountDeactivate() {
      setPopup(undefined);
      if (await dispatchApi(closeAccountAction)) setPopup('deleted');
      else tellOfFailure();
    },
    handleConfirmBtn() {
      setPopup(undefined);
      // A session that the back end has refused meanwhile takes the page away by itself.
      if (isSignedIn(getState())) dispatch(handleLogOut());
    },
  };
}

export type EditProfile = ReturnType<typeof useEditProfile>;
