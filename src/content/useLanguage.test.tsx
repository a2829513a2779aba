/*
 * Checks how a change of language moves through the store when texts arrive, fail, are loaded
 * already or come late. `send` is mocked, so each test decides what the back end answers and when.
 * The first test calls `useLanguage` directly; the others go through `useLanguagePicker`, which
 * adds the picker's own state.
 */
import { act, renderHook } from '@testing-library/react-native';

import { RequestFailure, send } from '@/api/clients/send';
import type { GlobalState } from '@/state/global/types';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useLanguage } from './useLanguage';
import { useLanguagePicker } from './useLanguagePicker';

// Only `send` is replaced; `RequestFailure` stays real because the tests throw it.
jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

const backEnd = jest.mocked(send);

const polish: Partial<GlobalState> = {
  translation: { hello: { pl_PL: 'Cześć' } },
  locales: { translation: ['pl_PL'], contentData: [], contentDataWithToken: [] },
  currentLanguage: 'pl_PL',
};
/**
 * Lists English as loaded although no request is answered, so the switch has to succeed without
 * one.
 */
const both = { ...polish, locales: { translation: ['pl_PL', 'en'], contentData: [], contentDataWithToken: [] } };

beforeEach(() => {
  setMarket('Poland');
  backEnd.mockReset();
});

// A status of undefined stands for a request that fails without an answer. With Polish in use, a
// failed load keeps `pl_PL`; with no language in use yet, the choice of `en` holds even so.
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
  // Whatever the outcome, the texts that were there before must survive.
  expect(store.getState().global.translation).toMatchObject(global.translation ?? {});
});

test('the language that was chosen last stays, whichever texts come last', async () => {
  setMarket('Spain');
  const store = createTestStore({ global: { currentLanguage: 'es' } });
  const { result } = renderHook(useLanguagePicker, { wrapper: appProviders(store) });
  // Holds the release of each Chinese request, so the test chooses when those answers arrive.
  const answers: (() => void)[] = [];
  backEnd.mockImplementation(async call => {
    const language = String(call.headers.locale);
    // English is answered at once and overtakes the Chinese request that was sent before it.
    if (language === 'zh') await new Promise<void>(resolve => answers.push(resolve));
    return { status: 200, data: { hello: { [language]: 'Hello' } }, headers: {}, request: { url: '', method: 'GET' } };
  });

  act(() => result.current.onPickerButtonClick());
  // Not awaited, since the Chinese texts are still held back and the promise would stay open.
  await act(async () => void result.current.setLanguage('zh'));
  await act(async () => void result.current.setLanguage('en'));
  // The later choice is complete while the earlier one still waits.
  expect(result.current).toMatchObject({ showPicker: false, loading: { en: false } });
  // Releases one answer per pass and checks again, so a Chinese request that is held only after an
  // earlier release is let go too.
  while (answers.length > 0) await act(async () => answers.shift()?.());
  expect(store.getState().global.currentLanguage).toBe('en');
  expect(result.current.loading).toEqual({ zh: false, en: false });
});

test('for a signed-in user the content of everyone follows the language before that of the store', async () => {
  setMarket('Colombia');
  const store = createTestStore({
    global: { currentLanguage: 'es' },
    user: { loginstatus: true },
    store: { currentStore: { storeId: '100' } },
  });
  const { result } = renderHook(useLanguagePicker, { wrapper: appProviders(store) });
  backEnd.mockImplementation(async ({ url, method }) => {
    // Each entry carries its request's address as id, so the ids in the store tell which request
    // filled which list.
    const data = url === 'translation' ? { hello: { en: 'Hello' } } : { data: [{ id: url, title: { en: 'Title' } }] };
    return { status: 200, data, headers: {}, request: { url, method } };
  });
  await act(() => result.current.setLanguage('en'));
  const { contentData, contentDataWithToken, htmlContentData } = store.getState().global;
  const ids = [contentData, contentDataWithToken, htmlContentData].map(list => list.map(({ id }) => id));
  // The last list shows the order: it ends up with the store's content, not with that of everyone.
  expect(ids).toEqual([['content'], ['content?storeId=100'], ['content?storeId=100']]);
});
