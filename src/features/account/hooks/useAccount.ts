import { useState } from 'react';

import { ContentTag, contentID } from '@/config/content/contentTags';
import { useContent } from '@/content/useContent';
import { updateCategoryTypeAction } from '@/features/catalogue/actions';
import { useAuth } from '@/features/session/hooks/useAuth';
import { useUser } from '@/features/session/hooks/useUser';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppDispatch, useAppSelector } from '@/state/hooks';

/** Who is signed in, for which store, and the way out. */
export function useAccount() {
  const { Translate } = useTranslate();
  const { getUserDetail } = useUser();
  const { handleLogOut } = useAuth();
  const dispatch = useAppDispatch();
  const { handleContentData } = useContent();
  const storeType = useAppSelector(state => state.store.storeType);
  const allStores = useAppSelector(state => state.store.allStores);

  const findClubLogo = () => {
    const images = handleContentData(ContentTag.LOYALTY_CLUB)?.[0]?.images;
    return images?.find(({ id }) => id === contentID.LOYALTY_CLUB_MENU_LOGO)?.image ?? '';
  };
  // Content that loads while the screen is open changes nothing under the user's finger.
  const [aboutClubLoyaltLogo] = useState(findClubLogo);

  return {
    Translate,
    userDetail: getUserDetail(),
    storeType,
    allStores,
    aboutClubLoyaltLogo,
    async handleUserLogout() {
      await handleLogOut();
      // Not the counter's way, which asks whether the store buys both types: by now there is no store.
      dispatch(updateCategoryTypeAction({ categoryType: '' }));
    },
  };
}
