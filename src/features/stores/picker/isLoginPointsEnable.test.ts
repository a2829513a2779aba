/*
 * Checks when the login points popup shows, by laying small changes over one set of facts.
 */
import { isLoginPointsEnable, type LoginPointsFacts } from './isLoginPointsEnable';

/**
 * Points are earned, yet with two stores, no change from the dropdown and the discount flow not
 * run, it is not the popup's turn. Each row below changes what it needs.
 */
const earnedAtOneOfTwo: LoginPointsFacts = {
  Registration_SurveyPrompt: false,
  loginPointsEarned: 10,
  loginPointsEarnedFlag: true,
  storeChangeFromDropdown: false,
  storeList: [1, 2],
  permission: 'CEDO',
  isWelcomeDiscountFlowExecuted: false,
};
const only = { storeList: [1] };
/**
 * A discount of 0 counts as settled only together with this; without it the same 0 keeps the popup
 * back, as does null even with it.
 */
const rulesKnown = { isWelcomeDiscountFlowExecuted: true };

test.each<[Partial<LoginPointsFacts>, boolean]>([
  [{}, false],
  [only, true],
  [{ ...only, loginPointsEarned: 0 }, false],
  [{ ...only, loginPointsEarnedFlag: false }, false],
  [{ ...only, Registration_SurveyPrompt: true }, false],
  [{ ...only, Registration_SurveyPrompt: true, isSurveyCompleted: true }, true],
  [{ storeChangeFromDropdown: true, welcomeDiscount: 10 }, true],
  [{ permission: 'CE', welcomeDiscount: 10 }, true],
  [{ welcomeDiscount: 0 }, false],
  [{ ...rulesKnown, welcomeDiscount: 0 }, true],
  [{ ...rulesKnown, welcomeDiscount: 10 }, false],
  [{ ...rulesKnown, welcomeDiscount: null }, false],
])('with %j the popup shows: %p', (facts, shows) => {
  expect(isLoginPointsEnable({ ...earnedAtOneOfTwo, ...facts })).toBe(shows);
});
