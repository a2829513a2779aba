/*
 * Fills the shared confirmation popup with the welcome discount. useWelcomeDiscountModal decides
 * whether it is visible and supplies the amount, the texts and both handlers. The amount appears
 * twice, in the decorated title and in the message.
 */
import { memo } from 'react';

import { ConfirmationModalView } from '@/components/organisms/ConfirmationModalView';
import { AppImagesId } from '@/config/constants/images';
import { modalViews } from '@/config/routes/views';
import { useWelcomeDiscountModal } from '@/features/home/hooks/useWelcomeDiscountModal';
import { useAppImage } from '@/hooks/useAppImage';
import { getMessageFromTemplate } from '@/utils/texts';

/** Tells a store how much comes off its first order, and leads it to the products. */
export const WelcomeDiscountModal = memo(function WelcomeDiscountModal() {
  // What is left in popup is the visible flag and the handlers. The discount is put straight
  // before its text in the title, with no space between, so any space or sign after the number has
  // to come from the translation.
  const { Translate: texts, welcomeDiscount: discount, ...popup } = useWelcomeDiscountModal();
  const { getAppImagesById } = useAppImage();

  return (
    <ConfirmationModalView.Wrapper
      testID="vw_confirmationModal_Popup_WelcomeDiscountModal"
      routeName={modalViews.welcomeDiscountModalPopup}
      visible={popup.isWelcomeDiscount}
      headerText={`${texts.Welcome_discount_gift}\n`}
      decoratedTitle={`${discount}${texts.Welcome_discount_txt}`}
      titleLines={4}
      richText
      messageText={getMessageFromTemplate(texts.Welcome_discount_place_your_first_order_msg, { discount })}
      imgSourceUrl={getAppImagesById(AppImagesId.WelcomeDiscountImage) ?? undefined}
      buttonWithRightArrow
      confirmationText={texts.RewardOrderSummary_continue}
      onCloseModal={popup.onCloseWelcomeDiscount}
      onConfirm={() => {
        // Confirming also runs the close handler, so the popup is dismissed in the same way
        // whether the user goes on to the products or just closes it.
        popup.navigateToProductCatalogueView();
        popup.onCloseWelcomeDiscount();
      }}
    />
  );
});
