/*
 * Fetches the first attachment of a learn item and hands it over to be saved on the device. The
 * loader flag is raised after the checks and lowered once saving or the failure alert is done.
 */
import { useState } from 'react';

import { fileNameOf } from '@/features/sellMore/tips';
import type { LearnItem } from '@/features/sellMore/types';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { showAlert } from '@/platform/alert';
import { fetchFile, saveFileToDevice } from '@/platform/files';
import { RuntimePermission } from '@/platform/permissions';

export function useTipDownload() {
  const { SellMoreViewTranslation: texts, Translate, PermissionTranslation } = useTranslate();
  const [attachmentLoader, setAttachmentLoader] = useState(false);

  return {
    /** True while a file is on its way. */
    attachmentLoader,

    /** Goes on to its end when the screen is left meanwhile. */
    async handleDownloadFIle({ attachment }: LearnItem): Promise<void> {
      const { granted } = await RuntimePermission(RuntimePermission.PERMISSIONS.STORAGE, PermissionTranslation);
      const url = attachment[0]?.attachmentUrl;
      // Without the permission or an address the download ends here, with no message and the
      // loader never shown.
      if (!granted || !url) return;

      const successTitle = texts.fileDownloadSuccessfully;
      const failedTitle = texts.fileDownloadFailed || Translate.something_went_wrong;
      setAttachmentLoader(true);
      // No path means that nothing was fetched, and the alert below says so. With a path, both
      // titles go along to the saving step.
      const sourcePath = await fetchFile({ url, name: fileNameOf(url) });
      if (sourcePath) await saveFileToDevice({ sourcePath, successTitle, failedTitle });
      else showAlert('', failedTitle);
      setAttachmentLoader(false);
    },
  };
}
