import type { ConfirmationModalProps } from '@/components/organisms/ConfirmationModalView/types';
import { AppImagesId } from '@/config/constants/images';
import { PointsPopup } from '@/features/activities/components/PointsPopup';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';

/** The message after a spin or a quiz; that of a win unless it is given another header. */
export function GamePopup(props: ConfirmationModalProps) {
  const { GamesViewTranslation: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  return (
    <PointsPopup
      imgSourceUrl={getAppImagesById(AppImagesId.GameSuccessImage) ?? undefined}
      headerText={texts.activities_games_quiz_you_win}
      confirmationText={texts.activities_games_quiz_success_ok_button_title}
      {...props}
    />
  );
}
