import { useTranslate } from '@/hooks/formats/useTranslate';
import { useLastPresent } from '@/hooks/useLastPresent';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { hideOverlayAction, showOverlayAction } from '@/state/popups/overlay';

/** The error that is shown for a moment. Its text stays after it is hidden, so it can fade out. */
export function useOverlay() {
  const dispatch = useAppDispatch();
  const { showOverlay, errorMsg } = useAppSelector(state => state.overlay);
  const { Translate, translateTo } = useTranslate();
  const lastMessage = useLastPresent(errorMsg);

  return {
    showOverlay,
    errorMsg: lastMessage && (translateTo(lastMessage) || Translate.something_went_wrong),
    handleShowOverlay: () => dispatch(showOverlayAction()),
    handleHideOverlay: () => dispatch(hideOverlayAction()),
  };
}
