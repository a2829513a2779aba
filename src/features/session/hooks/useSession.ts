import { useMemo } from 'react';

import { logIn, logOut } from '@/features/session/signIn/browserSession';
import { useAppDispatch } from '@/state/hooks';

/** For a sign-in that ran somewhere else than in `useAuth`, such as in a browser window. */
export function useSession() {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      logIn: (userId: string, accessToken: string) => dispatch(logIn(userId, accessToken)),
      logOut: () => dispatch(logOut()),
    }),
    [dispatch],
  );
}
