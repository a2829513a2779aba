/*
 * Sends what is known about a sign-in to two instrumentation outlets at once: setUserData, keyed
 * by InstrumentationKeys, and setUserVarsFS, which takes plain variable names. Each function
 * writes the same values to both, so a value added for one belongs in the other too.
 */
import { InstrumentationKeys } from '@/config/codes/instrumentationKeys';
import type { SignInName } from '@/features/session/signIn/provider';
import { setUserData, setUserVarsFS } from '@/state/instrumentation';
import type { RootState } from '@/state/types';

/** Who tries to sign in. */
export function reportUser({ mobile, email }: SignInName): void {
  // The email wins when both are given; an empty email still counts as given, since ?? skips just
  // null and undefined.
  const userId = email ?? mobile;
  setUserData(InstrumentationKeys.UserId, userId);
  setUserVarsFS({ userId });
}

/** What an attempt came to. */
export function reportOutcome(about: 'login' | 'migration', text: string): void {
  const isLogin = about === 'login';
  setUserData(isLogin ? InstrumentationKeys.LoginMessageText : InstrumentationKeys.LoginMigrationText, text);
  setUserVarsFS({ [isLogin ? 'loginMessageText' : 'loginMigrationText']: text });
}

/** For which store the user works from now on. */
export function reportStore({ store: { currentStore, storeType } }: RootState): void {
  const { mobile, storeId } = currentStore;
  setUserData(InstrumentationKeys.UserId, mobile);
  setUserData(InstrumentationKeys.StoreId, storeId);
  setUserData(InstrumentationKeys.StoreType, storeType);
  setUserVarsFS({ userId: mobile, storeId, storeType });
}
