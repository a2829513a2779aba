/*
 * Runs the form for adding or editing a delivery address. The form starts empty, is filled from
 * the given address on mount, and is shared with usePlaces, which supplies the lists of places and
 * sets the matching entries. Saving goes to the user's details first; only on success is the
 * result announced and the user sent back to the order.
 */
import { useContext, useEffect, useEffectEvent } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import { useEnv } from '@/config/build';
import { SocialIdLength } from '@/config/fields/fieldRules';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { views } from '@/config/routes/views';
import { addressChecks, customAddressOf, formValuesOf, idOf } from '@/features/rewardOrders/address/addressForm';
import type { AddressParams } from '@/features/rewardOrders/types';
import { useUser } from '@/features/session/hooks/useUser';
import { CommonContext } from '@/hooks/CommonContext';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useSubmit } from '@/hooks/forms/useSubmit';
import { useValidation } from '@/hooks/forms/useValidation';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

import { usePlaces } from './usePlaces';

/**
 * The order matters: useWatch returns the values in this order, and isValid pairs them with the
 * checks by position. Each name here also needs an entry in checks.
 */
const fields = [
  'name',
  'socialId',
  'phone',
  'addressLine',
  'buildingNumber',
  'city',
  'province',
  'district',
  'postalCode',
] as const;

export function useAddress({ address, parentParams }: AddressParams) {
  const { RedirectToView } = useNavigate();
  const { handleUpdateData } = useContext(CommonContext);
  const { handleUpdateUserDetail } = useUser();
  const { ValidationMessage } = useValidation();
  const { API_SITE_ID, COUNTRY_IDENTIFIER } = useEnv();
  const { isTurkey } = useLocalFeatureFlag();
  const forbidden = useFeatureFlagHook().Config_CharactersNotAllowed;
  const currentStoreId = useAppSelector(state => state.store.currentStoreId) ?? undefined;
  const socialIdLength = SocialIdLength[Number(API_SITE_ID)];

  // The defaults stay empty: they are what a tap on a field's error leaves in it.
  const form = useForm({ mode: 'onTouched', defaultValues: formValuesOf({}, isTurkey) });
  // Without keepDefaultValues the reset would turn the saved address into the new defaults, and
  // resetting a field would bring the saved text back instead of clearing it.
  const prefill = useEffectEvent(() => form.reset(formValuesOf(address, isTurkey), { keepDefaultValues: true }));
  // Declared before usePlaces is called, so on mount this reset runs ahead of the effects there
  // and cannot wipe a place they have set.
  useEffect(() => prefill(), []);

  const checks = addressChecks(ValidationMessage, typeof forbidden === 'string' ? forbidden : '', socialIdLength);
  const values = useWatch({ control: form.control, name: fields });

  return {
    form,
    checks,
    isTurkey,
    socialIdLength,
    ...usePlaces(isTurkey, form, address),
    isValid: fields.every((field, place) => checks[field](idOf(values[place] ?? null)) === true),
    handleSaveDetails: useSubmit(form, async entered => {
      // The original address goes in beside the entered values. A falsy answer to the update
      // leaves the user on the form with the entries intact.
      const customAddress = customAddressOf(entered, COUNTRY_IDENTIFIER, address);
      if (!(await handleUpdateUserDetail({ customAddress, currentStoreId }))) return;
      handleUpdateData({ [views.addEditCustomAddress]: { isSaved: true } });
      RedirectToView(views.placeRewardOrder, parentParams);
    }),
  };
}
