/*
 * Maps the state of an order to the two popups that can end it. SuccessPopup passes on the texts
 * and handlers prepared for the ordered reward, and FailurePopup chooses its buttons by the reason
 * for the failure. Neither keeps state: visibility and closing come from the caller.
 */
import { Icon } from '@/components/atoms';
import { ConfirmationModalPopup, FailureModal } from '@/components/organisms';
import type { RewardSuccessMessage } from '@/features/rewardOrders/hooks/order/useConfirmationDeliveryMessage';
import type { RewardOrderScreen } from '@/features/rewardOrders/hooks/order/useRewardOrder';
import { useGlobal, useTranslate } from '@/hooks';

import { styles } from './styles';

/**
 * A free good changes only the look here: a wider picture, arrows on both buttons and an outlined
 * second one. What the buttons do comes with the content, so labels and handlers have to be
 * changed together where they are made.
 */
export function SuccessPopup({ visible, isFreeGood, ...content }: RewardSuccessMessage & { visible: boolean }) {
  return (
    <ConfirmationModalPopup
      isNews
      visible={visible}
      headerText={content.header}
      imgSourceUrl={content.imgSourceUrl}
      imageStyle={isFreeGood ? styles.widePicture : styles.picture}
      messageText={content.message}
      secondryMessageText={content.secondaryMsg}
      // Voucher codes are as good as money.
      secondaryFsClass="fs-mask"
      textWithRichText
      confirmationText={content.primaryBtnTitle}
      onConfirm={content.handlePrimaryBtnClick}
      buttonWithRightArrow={isFreeGood}
      footerText={content.secondaryBtnTitle}
      onFooterLinkBtnPress={content.handleSecondaryBtnClick}
      buttonWithLeftArrow={isFreeGood}
      cancelBtnStyle={isFreeGood && styles.outlined}
      onCloseModal={content.handleCrossBtnClick}
      // Who follows one voucher's link comes back for the next.
      enableAppStatesBackgroundHandling={false}
      testID="place_reward_ConfirmationModalPopup"
    />
  );
}

/**
 * Over the quota another try would fail again, so the first button reads cancel and the second
 * gets no label. For other failures the buttons offer a new try and a call to the help centre.
 */
export function FailurePopup({ show, errorTitle, errorDesc, isOverQuota, onClose }: RewardOrderScreen['failure']) {
  const { PlaceRewardOrderViewTranslation: texts, Translate } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  return (
    <FailureModal
      show={show}
      iconType={Icon.Types.AntDesign}
      iconName="closecircleo"
      title={errorTitle}
      description={errorDesc}
      isColumn
      bottomButtonRow={styles.buttons}
      primaryButtonText={
        isOverQuota ? Translate.Easyorders_express_order_cancel : texts.Authentication_registration_try_again_label
      }
      secondaryButtonText={isOverQuota ? undefined : texts.Helpline_call_help_center}
      secondaryButtonPress={() => onPressMobileNumberClick(texts.Helpline_number)}
      onClose={onClose}
      showHelpLineBanner
      testID="cmp_reward_order_summary"
    />
  );
}
