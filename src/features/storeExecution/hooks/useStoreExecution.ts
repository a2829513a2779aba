/*
 * Gives the Sell more section its targets, the wording of their end date and the handler for a
 * tap. The handler chooses between the guide and the detail screen, and for the guide it first
 * writes to the back end.
 */
import { views } from '@/config/routes/views';
import { updateExecutionTargetRedirectionFlag } from '@/features/activities/targets/storeExecution';
import type { StoreExecutionTarget } from '@/features/activities/types';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { useAppSelector } from '@/state/hooks';
import { DateFormat } from '@/utils/dateTime';
import { getMessageFromTemplate } from '@/utils/texts';

export function useStoreExecution() {
  const { dispatchApi } = useReduxApi();
  const { RedirectToView } = useNavigate();
  const { dateTime } = useDateTime();
  const { SellMoreViewTranslation: texts } = useTranslate();

  return {
    storeExecutionData: useAppSelector(state => state.activity.storeExecutionTarget?.data),
    // An empty string is passed on as undefined, so `dateTime` meets a missing date in one form
    // only.
    getTargetEndDate: (date: string | undefined) =>
      getMessageFromTemplate(texts.untilDate, { endDate: dateTime(date || undefined).format(DateFormat.DDMMYYYY) }),
    /** The guide comes first until the back end has noted that it was shown. A missing mark counts as set. */
    async handleStoreDetailSelection({
      id: storeExecutionId,
      store: { id, isRedirectToGuideline = true },
    }: StoreExecutionTarget) {
      // With the mark false the detail opens at once, without a call. With true or no mark the
      // code below runs.
      if (!isRedirectToGuideline) return RedirectToView(views.storeExecutionDetail, { storeExecutionId });
      // Two ids are in play: the back end is told the id of the target's `store` entry, while the
      // routes take the id of the target itself.
      const mayOpen = await dispatchApi(updateExecutionTargetRedirectionFlag, {
        storeExecutionTargetId: id,
        isRedirectToGuideline: false,
      });
      // When the write brings nothing truthy the user stays where they are, and the next tap tries
      // again.
      if (mayOpen) RedirectToView(views.storeExecutionGuide, { storeExecutionId });
    },
  };
}
