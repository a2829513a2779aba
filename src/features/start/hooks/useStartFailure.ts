import { useEnv } from '@/config/build';
import { AppImagesId } from '@/config/constants/images';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { timeoutTextsOf } from '@/features/start/timeoutTexts';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { exitApp } from '@/platform/appExit';
import { images } from '@/resources/images';

/** The message that the start failed. There is no other way on than closing the app. */
export function useStartFailure(hasFailed: boolean, startAnew: () => void) {
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  const { isShowPurpleColorImage } = useLocalFeatureFlag();
  const builtIn = timeoutTextsOf(useEnv().API_DEFAULT_LANGUAGE_CODE);

  function close() {
    // A phone may only put the app away: who comes back to it finds it starting.
    startAnew();
    exitApp();
  }

  return {
    visible: hasFailed,
    imgSourceUrl: getAppImagesById(AppImagesId.UpdateAvailableImage) ?? undefined,
    source: isShowPurpleColorImage ? images.UpdateAppRU : images.UpdateApp,
    headerText: Translate.Error_title_general || builtIn.title,
    messageText: Translate.Error_description_general || builtIn.subTitle,
    confirmationText: Translate.Error_API_Timeout_closeBtn_title || builtIn.buttonTitle,
    showHelpLineBanner: !!Translate.Helpline_number,
    onConfirm: close,
    onCloseModal: close,
  };
}
