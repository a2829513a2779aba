/*
 * Draws the two cards of the invoice download from the state that useOrderHistoryDownload keeps. A
 * single step value lies behind the show flags, so at most one card is visible at a time. The main
 * buttons call back into the hook, which closes the open card before it starts its work.
 */
import { FastImage, Icon } from '@/components/atoms';
import { ClearAllConfirmation } from '@/components/organisms';
import { AppImagesId } from '@/config/constants/images';
import { useAppImage, useTranslate } from '@/hooks';

import { invoice as styles } from './styles';
import type { InvoiceDownload } from './useOrderHistoryDownload';

/** The card that offers an invoice, and the one that says there is no link to it. */
export function InvoiceModals({ orderDetails, getLinkStatus, downloadInvoiceFail, ...download }: InvoiceDownload) {
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  // Both cards close through the same handler, which resets the step but leaves the stored order
  // and link as they were.
  const card = {
    closeIconType: Icon.Types.AntDesign,
    closeIconName: 'close',
    onClose: download.handleCloseModal,
    titleWithHeading: true,
    secondBtnStyle: styles.button,
  };

  // The first card serves two steps. With a link ready it offers the download; after a failed
  // download it returns with the warning and the help line banner, and its button tries the same
  // stored link again. The second card appears when no link came, and its button repeats the
  // request with the number, date and status kept from the row.
  return (
    <>
      <ClearAllConfirmation
        {...card}
        testID="invoice_download_success_modal"
        show={getLinkStatus.success || downloadInvoiceFail}
        renderIcon={() => (
          <FastImage
            testID="Order_invoice_icon"
            imagePath={getAppImagesById(AppImagesId.InvoiceIcon)}
            imageWrapperStyle={styles.picture}
          />
        )}
        title={orderDetails.title}
        isShowWarningView={downloadInvoiceFail}
        warningIconType={Icon.Types.AntDesign}
        warningIconName="close-circle"
        warningTitle={Translate.Download_warning_title}
        warningSecondaryTitle={Translate.Download_warning_secondary_title}
        warningStyle={styles.warning}
        warningIconStyle={styles.warningIcon}
        warningSecondaryTitleStyle={styles.advice}
        secondaryBtnTitle={Translate.Download_button_label}
        onContinue={download.handleDownloadInvoice}
        showHelpLineBanner={downloadInvoiceFail}
      />
      <ClearAllConfirmation
        {...card}
        testID="invoice_download_fail_modal"
        show={getLinkStatus.fail}
        iconType={Icon.Types.Ionicons}
        iconName="close-circle-outline"
        iconContainerStyle={styles.disc}
        iconStyle={styles.cross}
        title={Translate.Download_error_title}
        description={Translate.Download_error_description}
        descriptionTextStyle={styles.description}
        secondaryBtnTitle={Translate.No_Internet_Try_Again}
        onContinue={() =>
          download.handleGenerateInvoiceLink(orderDetails.number, orderDetails.date, orderDetails.status)
        }
        showHelpLineBanner
      />
    </>
  );
}
