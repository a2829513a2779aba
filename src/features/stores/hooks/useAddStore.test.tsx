/*
 * Checks what useAddStore tells the user, and what it leaves in the list of stores, after a
 * refusal, a lost answer, a success or silence from the back end. The hook runs on a test store
 * with a stubbed send. fillIn sets the market, renders and enters the numbers; the tests then
 * submit and read the screen, the store and the navigation and toast mocks.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Market } from '@/config/markets';
import { answerCalls } from '@/testing/answerCalls';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useAddStore } from './useAddStore';

jest.mock('@/api/clients/send', () => ({ ...jest.requireActual('@/api/clients/send'), send: jest.fn() }));
/**
 * One object serves both the navigation and the toast hook. The mock prefix lets Jest's hoisted
 * factories refer to it.
 */
const mockScreen = { GoBack: jest.fn(), showToast: jest.fn() };
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => mockScreen }));
jest.mock('@/hooks/toasts/useToast', () => ({ useToast: () => mockScreen }));
jest.mock('@/hooks/formats/useTranslate', () => {
  const texts = jest.requireActual('@/testing/namedTexts').namedTexts();
  const ErrorTranslation = { error_incorrect_store_details: 'incorrect', error_store_already_exists: 'exists' };
  const translations = { Translate: texts, ErrorTranslation, translateTo: String };
  return { useTranslate: () => translations };
});

const typed = { personalId: '5261230909', sapNumber: '1000009090' };

function fillIn(market: Market, answer?: [number, unknown?]) {
  jest.clearAllMocks();
  setMarket(market);
  const backEnd = answerCalls(answer ? { 'auth/addStore': answer } : {});
  const store = createTestStore();
  const { result, unmount } = renderHook(() => useAddStore(), { wrapper: appProviders(store) });
  // Has to follow the first render, whose language effect resets the form to its empty defaults.
  // reset(typed) makes the numbers the new defaults as well.
  act(() => result.current.form.reset(typed));
  const stores = () => store.getState().store.allStores.map(({ storeId }) => storeId);
  return { screen: () => result.current, backEnd, unmount, stores };
}

const general = 'Authentication_welcome_Incorrect_CNPJ_number_or_Dalvero_code';

// In Turkey the code picks the message, with the general one as the fallback. In Poland the same
// code 125 gives the existing user text, since messageFor looks at the market first.
test.each<[Market, [number, unknown?] | undefined, string, string]>([
  ['Turkey', [200, { success: false, errorCode: '125' }], '125', 'incorrect'],
  ['Turkey', [400, { errorCode: '126' }], '126', 'exists'],
  ['Turkey', [401, { errorCode: '118' }], '118', general],
  ['Turkey', [500, ''], '', general],
  ['Turkey', undefined, '', general],
  ['Poland', [200, { errorCode: '125' }], '125', 'Registration_already_existing_user_errorMessage'],
])('%s: the answer %j is told as a failure, and the values stay', async (market, answer, errorCode, message) => {
  const { screen } = fillIn(market, answer);
  await act(() => screen().submit());

  // Neither a lost connection nor a session that has run out says anything about the numbers.
  expect(screen()).toMatchObject({ errorCode, loading: false, isValid: ['', '118'].includes(errorCode) });
  expect(screen().form.getValues()).toEqual(typed);
  expect(screen().form.getFieldState('sapNumber').error?.message).toBe(message);
  // This field is marked as wrong too, but only sapNumber carries the text.
  expect(screen().form.getFieldState('personalId').error?.message).toBe('');
  expect([mockScreen.GoBack.mock.calls, mockScreen.showToast.mock.calls]).toEqual([[], []]);
});

// The boolean tells whether the screen goes back. Code 126 brings the store into the list and is
// still told as a failure, because a store that was merely found counts as a success only when no
// code came with the answer.
test.each<[string, [number, unknown?] | undefined, boolean]>([
  ['whose answer was lost is told of', undefined, true],
  ['that an earlier try has added comes into the list', [400, { errorCode: '126' }], false],
  ['comes into the list when the account fails to load once', [200, { success: true }], true],
])('a store %s', async (_, answer, isSuccess) => {
  const { screen, backEnd, stores } = fillIn('Turkey', answer);
  const answerAll = backEnd.getMockImplementation();
  const contact = [{ storeId: typed.sapNumber, default: true, permissions: 'CEDO' }];
  let loads = 0;
  backEnd.mockImplementation(async call => {
    // The first account request falls through to the prepared answers, which hold nothing for it,
    // so the store arrives only with the second load that findNewStore tries.
    if (call.url.startsWith('account') && ++loads > 1) {
      return {
        status: 200,
        data: { customers: { id: '1', contact } },
        headers: {},
        request: { url: call.url, method: call.method },
      };
    }
    if (!answerAll) throw new Error('Nobody answers.');
    return answerAll(call);
  });
  await act(() => screen().submit());
  expect([stores(), mockScreen.GoBack.mock.calls.length > 0]).toEqual([[typed.sapNumber], isSuccess]);
});

test('refused numbers can be sent once one of them is changed', async () => {
  const { screen } = fillIn('Turkey', [200, { errorCode: '125' }]);
  await act(() => screen().submit());
  // The refusal holds only while both numbers equal the refused pair, so a new sapNumber is enough
  // to lift it.
  act(() => screen().form.setValue('sapNumber', '7'));
  expect(screen().isValid).toBe(true);
});

test('while the back end is silent nothing is reported', async () => {
  const { screen, backEnd } = fillIn('Poland');
  backEnd.mockReturnValue(new Promise(() => {}));
  // The submit isn't awaited: its promise can't settle while send never answers, and act would
  // wait for ever.
  await act(async () => void screen().submit());
  expect(screen()).toMatchObject({ errorCode: undefined, loading: true });
  expect(mockScreen.showToast).not.toHaveBeenCalled();
});

test.each([false, true])('a success is told though the account fails to load; the screen was left: %p', async left => {
  const { screen, unmount } = fillIn('Poland', [200, { success: true }]);
  // Taken while the screen is still mounted, so that it can run after the unmount. The toast comes
  // either way, while GoBack would move a user who is already elsewhere.
  const { submit } = screen();
  if (left) unmount();
  await act(() => submit());
  expect(mockScreen.GoBack).toHaveBeenCalledTimes(left ? 0 : 1);
  expect(mockScreen.showToast).toHaveBeenCalledWith({ type: 'addStoreSuccess' });
});
