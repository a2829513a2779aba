import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';

import { type AddressFormValues, idOf, type PlaceLevel } from '@/features/rewardOrders/address/addressForm';
import { getLocationsAction } from '@/features/rewards/lookups';
import type { LocationEntry } from '@/features/rewards/types';
import type { CustomAddress } from '@/features/session/types';
import { hasFailed } from '@/hooks/loading/loadState';
import { useLoad } from '@/hooks/loading/useLoad';
import { useReduxApi } from '@/hooks/useReduxApi';

interface Within {
  city?: string;
  province?: string;
}

const none: LocationEntry[] = [];

/** The places of a level. Each choice above it is a new record, which loads anew; without one there are none. */
function useLevel(level: PlaceLevel, within: Within | undefined) {
  const { dispatchApi } = useReduxApi();
  const load = useCallback(async () => {
    const answer = await dispatchApi(getLocationsAction, { ...within });
    return answer && (answer[level] ?? none);
  }, [dispatchApi, level, within]);
  const { data: entries = none, ...loading } = useLoad(within && load);
  return { entries, ...loading };
}

const placesOf = ({ city, province }: CustomAddress): Record<PlaceLevel, Within | undefined> => ({
  city: {},
  province: city ? { city } : undefined,
  district: city && province ? { city, province } : undefined,
});

/** Turkey's cities, the provinces of the chosen city and the districts of the chosen province. */
export function usePlaces(hasLists: boolean, form: UseFormReturn<AddressFormValues>, edited: CustomAddress = {}) {
  const [first] = useState(() => (hasLists ? placesOf(edited) : undefined));
  const [within, setWithin] = useState(first);
  const cities = useLevel('city', within?.city);
  const provinces = useLevel('province', within?.province);
  const districts = useLevel('district', within?.district);

  /** The edited address names its places by their ids. */
  const prefill = useEffectEvent((level: PlaceLevel, entries: readonly LocationEntry[]) => {
    const entry = entries.find(({ id }) => String(id) === String(edited[level]));
    if (entry && within === first) form.setValue(level, entry);
  });
  useEffect(() => prefill('city', cities.entries), [cities.entries]);
  useEffect(() => prefill('province', provinces.entries), [provinces.entries]);
  useEffect(() => prefill('district', districts.entries), [districts.entries]);

  /** Of the level that could not be loaded: those below it wait for a choice. */
  const failure = [cities, provinces, districts].map(({ loadState }) => loadState).find(hasFailed);

  return {
    lists: { city: cities.entries, province: provinces.entries, district: districts.entries },
    isLoading: cities.isLoading || provinces.isLoading || districts.isLoading,
    loadState: failure ?? ('loaded' as const),
    handlePlaceChange(level: PlaceLevel): void {
      if (!within || level === 'district') return;
      form.setValue('district', null);
      if (level === 'city') form.setValue('province', null);
      const [city, province] = form.getValues(['city', 'province']).map(idOf);
      const chosen = placesOf({ city, province });
      // What stands above the change stays loaded.
      setWithin({ ...chosen, city: within.city, ...(level === 'province' && { province: within.province }) });
    },
  };
}
