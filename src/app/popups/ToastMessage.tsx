import { useEffect } from 'react';

import { ToastHost } from '@/components/molecules/Toast';
import { ToastType } from '@/config/codes/toastTypes';
import { usePromotionToasts } from '@/features/basket/hooks/usePromotionToasts';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useToast } from '@/hooks/toasts/useToast';
import { useAppSelector } from '@/state/hooks';

/** Tells of the basket's promotions, and of failed calls while the device is online: offline another popup says why. */
export function ToastMessage() {
  // As a whole: the same failure again changes none of its fields, and must be told again.
  const overlay = useAppSelector(state => state.overlay);
  const isOnline = useAppSelector(state => state.global.isInternetConnected);
  const { showToast } = useToast();
  const { translateTo } = useTranslate();
  usePromotionToasts();

  // biome-ignore lint/correctness/useExhaustiveDependencies: one toast for each failure, not for each change of texts.
  useEffect(() => {
    const { showOverlay, errorMsg } = overlay;
    if (!showOverlay || !isOnline) return;
    showToast({ type: ToastType.API_401_ERROR, autoHide: false, customProps: { errorMsg: translateTo(errorMsg) } });
  }, [overlay]);

  return <ToastHost />;
}
