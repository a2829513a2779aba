/*
 * Submits a form through useSubmit while the loading state in the store shuts and opens the way to
 * send.
 */
import { act, renderHook } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useSubmit } from './useSubmit';

test('a double tap sends once, and the next tap again', async () => {
  const store = createTestStore();
  // Acts like a request that has just begun: loading is set before the call returns.
  const send = jest.fn(() => store.dispatch(apiLoadingStart()));
  const { result } = renderHook(() => useSubmit(useForm({ defaultValues: { code: '123456' } }), send), {
    wrapper: appProviders(store),
  });
  // Both taps start before either has been validated, so only the look at the store after
  // validation can stop the second.
  await act(() => Promise.all([result.current(), result.current()]));
  expect(send.mock.calls).toEqual([[{ code: '123456' }]]);

  store.dispatch(apiLoadingStop());
  await act(() => result.current());
  expect(send).toHaveBeenCalledTimes(2);
});
