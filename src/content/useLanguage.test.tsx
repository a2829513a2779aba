import { act, renderHook } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import type { GlobalState } from '@/state/global/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useLanguage } from './useLanguage';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const backEnd = jest.mocked(send);

const polish: Partial<GlobalState> = {
  translation: { hello: { pl_PL: 'Cześć' } },
  locales: { translation: ['pl_PL'], contentData: [], contentDataWithToken: [] },
  currentLanguage: 'pl_PL',
};
const both = { ...polish, locales: { translation: ['pl_PL', 'en'], contentData: [], contentDataWithToken: [] } };

beforeEach(() => {
  setMarket('Poland');
  backEnd.mockReset();
});

test.each<[string, number | undefined, Partial<GlobalState>, string]>([
  ['whose texts come', 200, polish, 'en'],
  ['whose texts are refused', 401, polish, 'pl_PL'],
  ['whose texts do not come', undefined, polish, 'pl_PL'],
  ['whose texts are there already', undefined, both, 'en'],
  ['chosen before there was any', undefined, {}, 'en'],
])('after a switch to a language %s, answered with %s', async (_which, status, global, current) => {
  const store = createTestStore({ global });
  const { result } = renderHook(useLanguage, { wrapper: appProviders(store) });
  const request = { url: '', method: 'GET' };
  if (status) backEnd.mockResolvedValue({ status, data: { hello: { en: 'Hello' } }, headers: {}, request });
  else backEnd.mockRejectedValue(new RequestFailure('Network Error'));

  await act(() => result.current.handleGetTranslation({ locale: 'en', refresh: false, forceChange: true }));
  expect(store.getState().global.currentLanguage).toBe(current);
  expect(store.getState().global.translation).toMatchObject(global.translation ?? {});
});
