import { memo } from 'react';

import { UpdateModalPopup } from '@/components/organisms/UpdateModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useHomeItems } from '@/features/home/hooks/useHomeItems';
import { useAppImage } from '@/hooks/useAppImage';
import { useTranslate } from '@/hooks/useTranslate';

/** Draws nothing but the popup that asks for a newer version of the app. */
export const HomeItems = memo(function HomeItems() {
  const { isUpdateNeeded, handleConfirmUpdatePopup } = useHomeItems();
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();

  if (!isUpdateNeeded) return null;
  return (
    <UpdateModalPopup
      visible
      imgSourceUrl={getAppImagesById(AppImagesId.UpdateAvailableImage) ?? undefined}
      titleText={texts.AccountView_App_update}
      descriptionText={texts.AccountView_Update_app_text}
      buttonText={texts.AccountView_App_download}
      onConfirm={handleConfirmUpdatePopup}
    />
  );
});
