/*
 * Checks which calls useActivity makes for a log-in and for a store's targets. Each row gets a
 * fresh store with its own current store and flag, and is compared with everything that went out,
 * so a call too many fails it as well.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useEnv } from '@/config/build';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';

import { useActivity } from './useActivity';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));

type Activity = ReturnType<typeof useActivity>;

const login = (storeId: string, more = {}) => [`points/${storeId}`, { storeId, activityType: 'login', ...more }];

test.each<{ what: string; call: (activity: Activity) => unknown; storeId?: string; flag?: string; sent: unknown[] }>([
  { what: 'a log-in is for the current store', call: it => it.handleUserActivity(), storeId: '1', sent: [login('1')] },
  {
    what: 'or for the one that is named',
    // This row has no current store, so the 2 can only come from the options.
    call: it => it.handleUserActivity({ storeId: '2', isLogin: true }),
    sent: [login('2', { isLogin: true })],
  },
  { what: 'without a store none is reported', call: it => it.handleUserActivity({ isLogin: true }), sent: [] },
  { what: 'targets need their flag', call: it => it.getTargetExecutionData('1'), sent: [] },
  {
    what: 'and are loaded with it',
    call: it => it.getTargetExecutionData('1'),
    flag: 'true',
    sent: [['perfectstore/storeexecution/1?', undefined]],
  },
])('$what', async ({ call, storeId, flag, sent }) => {
  // No address has an answer, as only what is sent matters here.
  const backEnd = answerCalls({});
  // The flag's uid contains the country of the build, so it is put together from the environment
  // and fits whichever one the tests run with.
  const uid = `FF.${useEnv().COUNTRY_IDENTIFIER}.Activities.StoreExecutionEnabled`;
  const store = createTestStore({
    store: { currentStore: { storeId } },
    global: { featureFlags: flag ? [{ uid, enable: flag }] : [] },
  });
  const { result } = renderHook(useActivity, { wrapper: appProviders(store) });
  await act(async () => call(result.current));
  expect(backEnd.mock.calls.map(([{ url, data }]) => [url, data])).toEqual(sent);
});
