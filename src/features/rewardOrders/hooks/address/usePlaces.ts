import { useEffect, useEffectEvent, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import {
  type AddressFormValues,
  idOf,
  type PlaceLevel,
  placeLevels,
} from '@/features/rewardOrders/address/addressForm';
import { getLocationsAction } from '@/features/rewards/lookups';
import type { LocationEntry } from '@/features/rewards/types';
import type { CustomAddress } from '@/features/session/types';
import { useReduxApi } from '@/hooks/useReduxApi';

type Lists = Record<PlaceLevel, LocationEntry[]>;

/** Turkey's cities, the provinces of the chosen city and the districts of the chosen province. */
export function usePlaces(hasLists: boolean, form: UseFormReturn<AddressFormValues>, edited: CustomAddress = {}) {
  const { dispatchApi } = useReduxApi();
  const [lists, setLists] = useState<Lists>({ city: [], province: [], district: [] });
  const [isLoading, setLoading] = useState(hasLists);

  /** Empty after a failure: the list before it belongs to another place. */
  async function listOf(level: PlaceLevel, within: { city?: string; province?: string } = {}) {
    const answer = await dispatchApi(getLocationsAction, within);
    return (answer.ok && answer.data[level]) || [];
  }

  const prefill = useEffectEvent(async () => {
    const within = { city: edited.city ?? undefined, province: edited.province ?? undefined };
    const [city, province, district] = await Promise.all([
      listOf('city'),
      within.city ? listOf('province', { city: within.city }) : [],
      within.province ? listOf('district', within) : [],
    ]);
    const loaded = { city, province, district };
    for (const level of placeLevels) {
      form.setValue(level, loaded[level].find(({ id }) => String(id) === String(edited[level])) ?? null);
    }
    setLists(loaded);
    setLoading(false);
  });
  useEffect(() => {
    if (hasLists) prefill();
  }, [hasLists]);

  async function handlePlaceChange(level: PlaceLevel) {
    if (level === 'district') return;
    const isCity = level === 'city';
    form.setValue('district', null);
    if (isCity) form.setValue('province', null);
    const city = idOf(form.getValues('city'));
    setLoading(true);
    // Districts of the last city must not be offered with the new one either.
    const below = isCity
      ? { province: await listOf('province', { city }), district: [] }
      : { district: await listOf('district', { city, province: idOf(form.getValues('province')) }) };
    setLists(before => ({ ...before, ...below }));
    setLoading(false);
  }

  return { lists, isLoading, handlePlaceChange };
}
