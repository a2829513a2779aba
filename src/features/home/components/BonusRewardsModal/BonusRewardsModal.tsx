/*
 * Fills the shared confirmation popup with the texts and picture of the bonus reward. It keeps no
 * state: the caller decides when it is visible and what closing and confirming do. The one value
 * worked out here is the ordinal of the store's order, which goes into the title.
 */
import { ConfirmationModalPopup } from '@/components/organisms/ConfirmationModalPopup';
import { AppImagesId } from '@/config/constants/images';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { getOrdinalSuffix } from '@/utils/texts';

import { styles } from './styles';

interface BonusRewardsModalProps {
  visible: boolean;
  /** How many orders the store has placed. */
  storeOrders: number;
  onClose: () => void;
  onConfirm: () => void;
}

/** Congratulates on the order that earns a bonus reward. */
export function BonusRewardsModal({ visible, storeOrders, onClose, onConfirm }: BonusRewardsModalProps) {
  const { Translate: texts } = useTranslate();
  const { getAppImagesById } = useAppImage();
  // The suffixes come from the translated texts, so the ordinal follows the language. It is put
  // into the title by a function because replace reads signs such as $& in a plain string as
  // patterns; only the first {number} is filled.
  const number = getOrdinalSuffix(storeOrders, texts.Rewards_Catalogue_bonus_order_count_suffix);
  return (
    <ConfirmationModalPopup
      visible={visible}
      headerText={texts.Rewards_Catalogue_bonus_modal_congratulations_title.replace('{number}', () => number)}
      messageText={texts.Rewards_Catalogue_bonus_modal_special_offer_desc}
      richText
      imgSourceUrl={getAppImagesById(AppImagesId.RedeemRewardsImage) ?? undefined}
      imageStyle={styles.picture}
      confirmationText={texts.Rewards_Catalogue_bonus_redeem_reward_btn}
      buttonWithRightArrow
      tryAgainArrowBtnStyle={styles.button}
      onConfirm={onConfirm}
      onCloseModal={onClose}
      // It comes once, maybe while Home is out of sight.
      onLeave={null}
    />
  );
}
