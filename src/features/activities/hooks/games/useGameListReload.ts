import { useContext } from 'react';

import { views } from '@/config/routes/views';
import { CommonContext } from '@/hooks/CommonContext';

/** For the screens of a game: has the list loaded again, since a play was used. */
export function useGameListReload() {
  const { setContextData } = useContext(CommonContext).useCommonData(views.games);
  return () => setContextData({ updateGameList: true });
}
