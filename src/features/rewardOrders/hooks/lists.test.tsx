import { useForm } from 'react-hook-form';

import { growthBookFeatureFlags } from '@/config/flags/experiments';
import { formValuesOf } from '@/features/rewardOrders/address/addressForm';
import { testLists } from '@/testing/listTables';

import { usePlaces } from './address/usePlaces';
import { useRewardOrderSummary } from './cash/useRewardOrderSummary';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const place = { id: 1, label: 'Ankara', value: 1 };

testLists([
  {
    name: 'the vendors',
    featuresOn: [growthBookFeatureFlags.Vendor_API_Required],
    useList: () => ({ entries: useRewardOrderSummary(undefined).arrVendorOptions, saysEmpty: false }),
    answer: { vendorList: [200, [{ vendorId: 1 }]] },
  },
  {
    name: 'the cities',
    market: 'Turkey',
    useList: () => ({
      entries: usePlaces(true, useForm({ defaultValues: formValuesOf({}, true) })).lists.city,
      saysEmpty: false,
    }),
    answer: { locations: [200, { city: [place] }] },
  },
]);
