/*
 * Turns a store's standing and the market's flags into the options of at most three toasts: one
 * about used credit, one about a block and one about overdue debt. They are judged one by one from
 * the same isBlocked, and a key stays absent when there is nothing to tell. A block keeps the
 * usage and overdue toasts away, so only the block toast can then remain.
 */
import { ToastType } from '@/config/codes/toastTypes';
import { permissions } from '@/config/constants/stores';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import { isCreditBlocked } from '@/features/session/stores/credit';
import type { CreditData, Store } from '@/features/session/types';
import type { ToastOptions } from '@/hooks/toasts/toastOptions';
import type { Translations } from '@/translations/useTranslation';
import { getMessageFromTemplate } from '@/utils/texts';

import { isCreditInfoVisible, isCreditOverdue, usageWarningOf } from './creditFigures';

/** The current store and its credit, in one flat record. */
export interface CreditStanding
  extends Pick<Partial<Store>, 'storeId' | 'salesBlockStatus' | 'afhStore' | 'showCredit'>,
    Pick<CreditData, 'overdue' | 'block' | 'limit' | 'used'> {
  storeType?: string | null;
  loginstatus: boolean;
}

/** What is told of one store, and is no longer true for the next one. */
export const toastsAboutStore = [
  ToastType.CREDIT_USAGE_ALERT,
  ToastType.SALES_BLOCK_ERROR,
  ToastType.CREDIT_OVERDUE,
  ToastType.CREDIT_BLOCK_ERROR,
];

type Toasts = Partial<Record<'usage' | 'salesBlock' | 'overdue', ToastOptions>>;

/** The toasts that a store's standing calls for. In Turkey those about blocks and debts wait until they are closed. */
export function creditToasts(standing: CreditStanding, siteId: SiteId, texts: Translations['Translate']): Toasts {
  const { showCreditUsageThreshold, showNotificationForCreditBlock, hideCreditBlockWarning, isTurkey } =
    useFeatureFlags(siteId);
  const { salesBlockStatus, showCredit } = standing;
  // With hideCreditBlockWarning a blocked store counts as not blocked from here on, so its usage
  // and overdue toasts can appear.
  const isBlocked = isCreditBlocked(standing) && !hideCreditBlockWarning;
  const toasts: Toasts = {};

  const warnsOfUsage = showCreditUsageThreshold && !isBlocked && !salesBlockStatus && isCreditInfoVisible(standing);
  const usage = warnsOfUsage && usageWarningOf(standing);
  if (usage) {
    // Takes alertIcon out, so that only the rest of the look reaches the toast's props.
    const { alertIcon: _, ...look } = usage.look;
    const title = getMessageFromTemplate(texts.MyProfileView_available_credit_title, { used: usage.percentUsage });
    toasts.usage = { type: ToastType.CREDIT_USAGE_ALERT, customProps: { ...look, title, hideProgressbar: isTurkey } };
  }

  // A sales block counts whatever showCredit says, a credit block only where showCredit is set.
  // For a CE store neither counts here, which leaves showNotificationForCreditBlock as its only
  // way to this toast.
  const cannotOrder = standing.storeType !== permissions.CE && (salesBlockStatus || (isBlocked && showCredit));
  if (standing.loginstatus && (cannotOrder || (showNotificationForCreditBlock && isBlocked))) {
    // With both blocks at once the credit text wins.
    const title = isBlocked ? texts.Store_Credit_Block_Error_Message_Bold : texts.Sales_Block_Title;
    toasts.salesBlock = {
      type: ToastType.SALES_BLOCK_ERROR,
      autoHide: !isTurkey,
      customProps: { title, hideProgressbar: isTurkey },
    };
  }

  if (isCreditOverdue(standing, standing) && !isBlocked) {
    toasts.overdue = {
      type: ToastType.CREDIT_OVERDUE,
      autoHide: !isTurkey,
      customProps: { title: texts.Credit_Overdue_Message, hideProgressbar: isTurkey },
    };
  }
  return toasts;
}
