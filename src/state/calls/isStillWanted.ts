import type { RequestConfig } from '@/api/types';
import { currentStoreId } from '@/state/currentStoreId';
import type { RootState } from '@/state/types';

/**
 * Whether the answer to a call may still be used: the sign-in and the store are those for which it went out. With
 * 'signIn' the store does not count, as for the account or the result of an order. Texts, public content and flags are
 * always wanted, so their loaders do not ask.
 */
export const isStillWanted = (
  { sentFor }: Pick<RequestConfig, 'sentFor'>,
  state: Pick<RootState, 'user' | 'store'>,
  scope?: 'signIn',
): boolean => sentFor.signIn === state.user.signIn && (scope === 'signIn' || sentFor.storeId === currentStoreId(state));
