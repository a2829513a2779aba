/*
 * Keeps the picked image, the stored address and the outcome of the upload together. After a
 * success the picked image stays and the success flag goes up; after a failure it is dropped,
 * which leaves imageURL to show.
 */
import { useState } from 'react';

import { userImageUploadAction } from '@/features/session/account/pictures';
import { useTellOfFailure } from '@/hooks/loading/useTellOfFailure';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useReduxApi } from '@/hooks/useReduxApi';
import type { PickedImage } from '@/platform/imagePicker';
import { useAppSelector } from '@/state/hooks';

/** The user's photo. A picked one is sent at once. */
export function useProfile() {
  const { dispatchApi } = useReduxApi();
  const tellOfFailure = useTellOfFailure({ isNews: true });
  // With || an empty address counts as none too, so the search goes on to the next source.
  const stored = useAppSelector(({ user }) => user.userImageUrl || user.userDetail?.customers.profileImgUrl || '');
  const [userImage, setUserImage] = useState<PickedImage | null>(null);
  const [isUserFirstImage, setFirstImage] = useState(true);
  const [userImageUploadSuccess, setUploadSuccess] = useState(false);

  // A failed upload takes the address from the state, not the photo from the screen.
  const imageURL = useLastPresent(stored);

  return {
    userImage,
    setUserImage,
    imageURL,
    isUserFirstImage,
    userImageUploadSuccess,
    async handleUploadUserImage(imagebase64: string) {
      // Judged by the address from before the upload, so a first photo still counts as the first
      // once the state holds its address.
      setFirstImage(!stored);
      if (await dispatchApi(userImageUploadAction, { imagebase64 })) {
        setUploadSuccess(true);
        return;
      }
      setUserImage(null);
      tellOfFailure();
    },
    requestCloseSuccess: () => setUploadSuccess(false),
  };
}
