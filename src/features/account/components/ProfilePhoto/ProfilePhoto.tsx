/*
 * Connects the profile's photo state from `useProfile` to the general `ImageUpload`. The texts
 * depend on that state: the title offers to replace a photo when either a picked image or a stored
 * address exists, and to add one otherwise.
 */
import { ImageUpload } from '@/components/organisms/ImageUpload';
import { useProfile } from '@/features/account/hooks/useProfile';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';

export function ProfilePhoto() {
  const { Translate: texts } = useTranslate();
  const { userImage, imageURL, ...photo } = useProfile();
  // Names whose photo this is in `photoOf`, for example `user 7` for id 7.
  const userId = useAppSelector(state => state.user.userDetail?.customers.id);
  return (
    <ImageUpload
      photoOf={`user ${userId}`}
      image={userImage}
      imageURL={imageURL}
      setImage={photo.setUserImage}
      onUploadImage={photo.handleUploadUserImage}
      title={userImage || imageURL ? texts.Profile_replace_profile_photo : texts.Profile_add_a_profile_photo}
      openSuccessModal={photo.userImageUploadSuccess}
      successMsg={photo.isUserFirstImage ? texts.profile_picture_added : texts.profile_picture_updated}
      primaryBtnTitle={texts.Profile_close}
      requestCloseSuccess={photo.requestCloseSuccess}
      fsClass="fs-mask"
      testId="_profile"
    />
  );
}
