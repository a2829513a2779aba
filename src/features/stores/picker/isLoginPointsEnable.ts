import { permissions } from '@/config/constants/stores';

export interface LoginPointsFacts {
  Registration_SurveyPrompt: boolean;
  isSurveyCompleted?: boolean | null;
  loginPointsEarned: number;
  loginPointsEarnedFlag: boolean;
  storeChangeFromDropdown: boolean;
  storeList: readonly unknown[];
  permission?: string | null;
  isWelcomeDiscountFlowExecuted: boolean;
  /** In percent. */
  welcomeDiscount?: number | null;
}

/** Whether it is certain that no welcome discount will be announced. */
function getWelcomeDiscount({ permission, isWelcomeDiscountFlowExecuted, welcomeDiscount }: LoginPointsFacts) {
  if (permission === permissions.CE) return true;
  return isWelcomeDiscountFlowExecuted && typeof welcomeDiscount === 'number' && welcomeDiscount <= 0;
}

/** Points for logging in are announced unless the survey or a welcome discount may want the screen. */
export function isLoginPointsEnable(facts: LoginPointsFacts): boolean {
  const hasEarned = facts.loginPointsEarned > 0 && facts.loginPointsEarnedFlag;
  const isSurveyPending = facts.Registration_SurveyPrompt && !facts.isSurveyCompleted;
  const isItsTurn = facts.storeChangeFromDropdown || facts.storeList.length === 1 || getWelcomeDiscount(facts);
  return hasEarned && isItsTurn && !isSurveyPending;
}
