/*
 * Completes a caller's options into a toast and hands it to the queue that all callers share. Both
 * functions stay the same until the texts change, so effects can depend on them.
 */
import { useMemo } from 'react';

import { ToastType } from '@/config/codes/toastTypes';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { joinTexts } from '@/translations/joinTexts';

import type { ToastOptions, ToastProps } from './toastOptions';
import { toasts } from './toasts';

/** Raises the toasts named in `ToastType`. */
export function useToast() {
  const { Translate, GamesViewTranslation } = useTranslate();
  return useMemo(
    () => ({
      showToast({ customProps, ...options }: ToastOptions): void {
        const props: ToastProps = { translate: joinTexts(Translate, GamesViewTranslation), ...customProps };
        // A market can lack an error's text.
        if (options.type === ToastType.API_401_ERROR) props.errorMsg ||= Translate.something_went_wrong;
        // A message alone is enough. Only with neither message nor title, or with empty ones, does
        // the general text become the title.
        if (options.type === ToastType.ERROR && !props.message) props.title ||= Translate.something_went_wrong;
        toasts.raise({ ...options, topOffset: 0, props });
      },
      hideToast: toasts.hide,
    }),
    [Translate, GamesViewTranslation],
  );
}
