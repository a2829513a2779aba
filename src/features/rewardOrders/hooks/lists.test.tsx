/*
 * Puts the vendors and the cities through the shared list tests. Each entry gives a hook reduced
 * to its entries and load state, together with the answer that fills the list.
 */
import { useForm } from 'react-hook-form';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { formValuesOf } from '@/features/rewardOrders/address/addressForm';
import { testLists } from '@/testing/listTables';

import { usePlaces } from './address/usePlaces';
import { useRewardOrderSummary } from './cash/useRewardOrderSummary';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const place = { id: 1, label: 'Ankara', value: 1 };

// The vendors need their flag on, since the summary hook gives useLoad no loader without it.
testLists([
  {
    name: 'the vendors',
    featuresOn: [growthBookFeatureFlags.Vendor_API_Required],
    useList() {
      const { arrVendorOptions: entries, loadState } = useRewardOrderSummary(undefined);
      return { entries, loadState };
    },
    answer: { vendorList: [200, [{ vendorId: 1 }]] },
  },
  {
    name: 'the cities',
    market: 'Turkey',
    // usePlaces works on a form, so it gets a real one, filled from an empty address.
    useList() {
      const { lists, loadState } = usePlaces(true, useForm({ defaultValues: formValuesOf({}, true) }));
      return { entries: lists.city, loadState };
    },
    answer: { locations: [200, { city: [place] }] },
  },
]);
