import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import type { CategoryArrival } from '@/config/routes/routeParameters';
import { setToRedirectAction } from '@/features/catalogue/products/actions';
import type { Id } from '@/pricing/products/types';
import { apiLoadingStop } from '@/state/global/actions';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Makes the choice that a banner on Home has asked for. */
export function useCategoryRedirect(
  { routeTypeId, routeTypeName = '', screen }: CategoryArrival,
  choose: (routeTypeId: Id, name: string, screen?: string) => void,
) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const needsToRedirect = useAppSelector(state => state.product.needsToRedirect);

  const redirect = useEffectEvent(() => {
    dispatch(setToRedirectAction(false));
    dispatch(apiLoadingStop());
    // The mark outlives a restart of the app; the banner's parameters do not.
    if (routeTypeId != null) choose(routeTypeId, routeTypeName, screen);
  });

  useEffect(() => {
    if (needsToRedirect && isFocused) redirect();
  }, [needsToRedirect, isFocused]);
}
