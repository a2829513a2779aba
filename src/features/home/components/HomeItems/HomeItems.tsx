import { UpdateModalPopup } from '@/components/organisms/UpdateModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useHomeItems } from '@/features/home/hooks/useHomeItems';
import { CreditBlock } from '@/features/stores/components/CreditBlock';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

/** The popup that asks for a newer version of the app, or else the toasts about the store's credit. */
// Not memoised: React 19.2 leaves the effect events of a memoised component with the values of its first draw.
export function HomeItems() {
  const { isUpdateNeeded, handleConfirmUpdatePopup } = useHomeItems();
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();

  if (!isUpdateNeeded) return <CreditBlock />;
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
}
