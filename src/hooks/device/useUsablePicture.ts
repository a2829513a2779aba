import type { PickedImage, PickedPicture } from '@/platform/imagePicker';
import { useAppDispatch } from '@/state/hooks';
import { showOverlayAction } from '@/state/popups/overlay';
import { Profile as keys } from '@/translations/keys/account';

/** Gives what passes on a picked picture, and tells the user of one that the phone can't use. */
export function useUsablePicture() {
  const dispatch = useAppDispatch();
  return function usablePicture(picked: PickedPicture): PickedImage | null {
    if (picked !== 'unusable') return picked;
    dispatch(showOverlayAction(keys.web_profile_picture_upload_failed));
    return null;
  };
}
