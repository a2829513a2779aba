/*
 * Turns HTML into a PDF and saves it on the device, once the storage permission is granted.
 * Failures end in an alert rather than a rejection, so the caller only has to watch the loading
 * flag.
 */
import { useState } from 'react';

import { useTranslate } from '@/hooks/formats/useTranslate';
import { showAlert } from '@/platform/alert';
import { saveFileToDevice } from '@/platform/files';
import { createPdf } from '@/platform/pdf';
import { RuntimePermission } from '@/platform/permissions';

/** Saves documents on the device. */
export function useCreatePDF() {
  const { Translate: texts, PermissionTranslation } = useTranslate();
  const [isDownloadLoading, setIsDownloadLoading] = useState(false);

  // Catches what the conversion or the saving throws. `downloadCreatePDF` relies on this: a
  // rejection here would skip the line that clears its flag.
  async function save(fileName: string, html: string): Promise<void> {
    // With `||` an empty text also falls back to the general message.
    const failedTitle = texts.LegalPolicyView_PDFDownload_failed || texts.something_went_wrong;
    try {
      const sourcePath = await createPdf(html);
      const successTitle = texts.LegalPolicyView_PDFDownload_success;
      await saveFileToDevice({ sourcePath, fileName: `${fileName}.pdf`, successTitle, failedTitle });
    } catch {
      showAlert('', failedTitle);
    }
  }

  return {
    /** True while a document is saved. */
    isDownloadLoading,

    /** Asks for the permission that it takes. Without a document nothing happens. */
    async downloadCreatePDF(fileName: string, html: string | undefined): Promise<void> {
      const { granted } = await RuntimePermission(RuntimePermission.PERMISSIONS.STORAGE, PermissionTranslation);
      if (!granted || !html) return;
      // Set only after the permission is settled, so the flag stays false while the user is being
      // asked.
      setIsDownloadLoading(true);
      await save(fileName, html);
      setIsDownloadLoading(false);
    },
  };
}
