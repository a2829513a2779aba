/*
 * Runs the invoice download as a small state machine. A row's press stores the order and asks for
 * a link; the confirmed download then needs storage permission, fetches the file and saves it.
 * Each stage reads what the one before left in state, and `step` alone decides which card is open.
 */
import { useState } from 'react';

import { getInvoiceDownloadLinkAction } from '@/features/orders/history/detail/invoices';
import { isReturn } from '@/features/orders/history/orderFacts';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useReduxApi } from '@/hooks/useReduxApi';
import { fetchFile, saveFileToDevice } from '@/platform/files';
import { RuntimePermission } from '@/platform/permissions';
import { apiLoadingStart, apiLoadingStop } from '@/state/global/actions';

export type InvoiceDownload = ReturnType<typeof useOrderHistoryDownload>;

/**
 * Replaces each character outside letters, digits, underscore and hyphen, so 'A/20 5' gives
 * 'A_20_5.pdf'. A null or empty number gives 'invoice.pdf'.
 */
const fileNameOf = (orderNumber: string | null) =>
  `${String(orderNumber ?? '').replace(/[^A-Za-z0-9_-]/g, '_') || 'invoice'}.pdf`;

/** Asks where an order's invoice lies and, when the user confirms, saves it on the device. */
export function useOrderHistoryDownload() {
  const { dispatch, dispatchApi, getToken } = useReduxApi();
  const { Translate, PermissionTranslation } = useTranslate();
  // Kept after the request because the card's title, the retry and the file name are all made from
  // it.
  const [order, setOrder] = useState({ number: '', date: '', status: '' });
  const [link, setLink] = useState<string>();
  const [step, setStep] = useState<'closed' | 'linkReady' | 'linkFailed' | 'downloadFailed'>('closed');

  // Missing arguments become empty strings. The step is set last, so the card that offers the
  // download opens only once its link is stored.
  async function handleGenerateInvoiceLink(number = '', date = '', status = '') {
    setStep('closed');
    setOrder({ number, date, status });
    const answer = await dispatchApi(getInvoiceDownloadLinkAction, { orderNumber: number });
    if (answer) setLink(answer.invoiceDownloadUrl);
    setStep(answer ? 'linkReady' : 'linkFailed');
  }

  /** Goes on to its end when the screen is left meanwhile. */
  async function handleDownloadInvoice() {
    setStep('closed');
    // A refusal ends here with the step still 'closed'. It comes before the loading start, so
    // there is nothing to stop.
    const { granted } = await RuntimePermission(RuntimePermission.PERMISSIONS.STORAGE, PermissionTranslation);
    if (!granted) return;
    dispatch(apiLoadingStart());
    const sourcePath =
      link && (await fetchFile({ url: link, name: fileNameOf(order.number), headers: await getToken() }));
    dispatch(apiLoadingStop());
    // With no link or no fetched file, nothing is saved and the result is false. The alert for a
    // failure is turned off, as the card opened below reports it.
    const isSaved =
      !!sourcePath &&
      (await saveFileToDevice({
        sourcePath,
        successTitle: Translate.OrderHistory_Invoice_PDFDownload_success,
        failedTitle: Translate.OrderHistory_Invoice_PDFDownload_failed,
        isShowFailedAlert: false,
      }));
    if (!isSaved) setStep('downloadFailed');
  }

  // A return is titled as a credit note, other orders as an invoice, each followed by the order's
  // date.
  const paper = isReturn(order.status) ? Translate.Credit_note_label : Translate.View_invoice_button_label;
  return {
    orderDetails: { ...order, title: `${paper} ${order.date}` },
    getLinkStatus: { success: step === 'linkReady', fail: step === 'linkFailed' },
    downloadInvoiceFail: step === 'downloadFailed',
    handleGenerateInvoiceLink,
    handleDownloadInvoice,
    handleCloseModal: () => setStep('closed'),
  };
}
