import { useMemo } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { joinTexts } from '@/translations/joinTexts';

import type { ToastOptions } from './toastOptions';
import { toasts } from './toasts';

/** Raises the toasts named in `ToastType`. */
export function useToast() {
  const { Translate, GamesViewTranslation } = useTranslate();
  return useMemo(
    () => ({
      showToast({ customProps, ...options }: ToastOptions): void {
        const translate = joinTexts(Translate, GamesViewTranslation);
        toasts.raise({ ...options, topOffset: 0, props: { translate, ...customProps } });
      },
      hideToast: toasts.hide,
    }),
    [Translate, GamesViewTranslation],
  );
}
