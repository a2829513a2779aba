/*
 * Asks for the download link of an order's invoice and keeps the global loading state on for as
 * long as the request runs. Loading is stopped before the answer is judged, so a failed or
 * unwanted answer ends it too.
 */
import { outcome } from '@/api/outcome';
import { getDownloadInvoiceLink } from '@/api/services/orderHistory';
import { anyRecord } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import { withNewToken } from '@/features/session/renewal/withNewToken';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';
import type { AppThunk } from '@/state/types';

interface InvoiceLink {
  success?: boolean;
  invoiceDownloadUrl?: string;
  invoiceFileName?: string;
}

/** Resolves where an order's invoice lies, false when there is no link. */
export const getInvoiceDownloadLinkAction =
  (request: { orderNumber: Id }, config: RequestConfig): AppThunk<Promise<InvoiceLink | false>> =>
  async (dispatch, getState) => {
    dispatch(apiLoadingStart());
    const send = () => getDownloadInvoiceLink.getInvoicePdfDownloadLink<InvoiceLink>(request, config);
    const answer = await outcome(dispatch(withNewToken(config, send)), anyRecord);
    dispatch(apiLoadingStop());
    // A request that went through is not enough: the reply must also say success itself, otherwise
    // the result is false.
    return answer.ok && answer.data.success && isStillWanted(config, getState()) ? answer.data : false;
  };
