/*
 * Sends one hook through a series of store changes and checks that the popup appears only when a
 * discount is there and the survey is answered, and that it stays away once closed.
 */
import { act, renderHook } from '@testing-library/react-native';

import { promotionsBound } from '@/features/catalogue/actions';
import { updateCurrentStoreAction } from '@/features/session/stores/stores';
import { appProviders } from '@/testing/appProviders';
import { createTestStore } from '@/testing/createTestStore';
import { setMarket } from '@/testing/setMarket';

import { useWelcomeDiscountModal } from './useWelcomeDiscountModal';

// The test never navigates, so an empty object will do.
jest.mock('@/hooks/navigation/useNavigate', () => ({ useNavigate: () => ({}) }));

test('the popup waits for a discount and for the survey, and is raised once', () => {
  setMarket('Russia');
  const store = createTestStore({
    global: { featureFlags: [{ uid: 'FF.Russia.Registration.SurveyPrompt', enable: 'true' }] },
    store: { currentStore: { storeId: '1', surveyCompleted: true } },
  });
  const { result } = renderHook(useWelcomeDiscountModal, { wrapper: appProviders(store) });
  const isRaisedAfter = (action: Parameters<typeof store.dispatch>[0]) => {
    act(() => void store.dispatch(action));
    return result.current.isWelcomeDiscount;
  };
  const discount = (percent: number) =>
    promotionsBound({ promotionalProducts: [], welcomeDiscount: { percent, promoId: 'W' } });
  const survey = (surveyCompleted?: boolean) => updateCurrentStoreAction({ storeId: '1', surveyCompleted });

  // The actions run in this order on one store, so each builds on the last: no discount, survey
  // open, 10 percent with the survey still open, survey answered.
  expect([discount(0), survey(), discount(10), survey(true)].map(isRaisedAfter)).toEqual([false, false, false, true]);
  act(() => result.current.onCloseWelcomeDiscount());
  expect(store.getState().user.isLoginPopUpExecuted).toBe(true);
  // A new discount of 15 percent meets both conditions, but the popup has had its turn.
  expect(isRaisedAfter(discount(15))).toBe(false);
});
