/*
 * Draws the dialog for a placed order: thanks, a picture, the steps to come and, when the props
 * ask for them, an extra line and a credit warning. It keeps no state and is visible for as long
 * as it is mounted. The parent therefore opens it by rendering it, and takes it away in answer to
 * one of the two callbacks.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Modal } from '@/components/atoms/Modal';
import { StepIndicatorControl } from '@/components/atoms/StepIndicatorControl';
import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { AppImagesId } from '@/config/constants/images';
import type { Confirmation } from '@/features/checkout/attempt';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppImage } from '@/hooks/useAppImage';
import { useGlobal } from '@/hooks/useGlobal';

import { styles } from './styles';

/**
 * The fields of Confirmation arrive as separate props, so a parent can spread the whole object
 * onto the modal.
 */
interface ConfirmOrderModalProps extends Confirmation {
  /** The close button, the phone's back, or the app going to the background. */
  onCloseModal: () => void;
  /**
   * Called by the footer button alone, without the press event. onCloseModal is not called along
   * with it, so this handler has to see to the modal's removal itself.
   */
  onGoToHomePage: () => void;
}

/**
 * Takes no props: the texts and the phone action come from hooks, and the parent decides whether
 * to mount it. Only the last line reacts to a tap. It passes on Helpline_number from the
 * translations, so the number changes with the texts and not with this code.
 */
function CreditNotice() {
  const { Translate } = useTranslate();
  const { onPressMobileNumberClick } = useGlobal();
  return (
    <View style={styles.notice}>
      <Icon type={Icon.Types.Octicons} name="stop" style={styles.stop} testID="icon_stop" />
      <View style={styles.noticeTexts}>
        <Text testID="confirm_order_modal_credit_block_text">{Translate.ConfirmOrderModal_credit_block_text}</Text>
        <Text testID="confirm_order_modal_credit_block_title_text" style={styles.strong}>
          {Translate.ConfirmOrderModal_credit_block_title_text}
        </Text>
        <Text
          testID="confirm_order_modal_contact_helpline"
          accessibilityRole="link"
          style={[styles.strong, styles.link]}
          onPress={() => onPressMobileNumberClick(Translate.Helpline_number)}
        >
          {Translate.ConfirmOrderModal_contact_helpline}
        </Text>
      </View>
    </View>
  );
}

/** Says that an order stands, and what happens next. */
export function ConfirmOrderModal(props: ConfirmOrderModalProps) {
  // isAsFirstChosen alone is not enough to show its line, as the translation must have a text too.
  // The double negation there turns an empty translation into false, which React skips, whereas a
  // bare string outside a Text is not allowed in React Native.
  const { steps, isCreditBlock, isAsFirstChosen, onCloseModal, onGoToHomePage } = props;
  const { Translate } = useTranslate();
  const { getAppImagesById } = useAppImage();
  // The button sits in the modal's footer, apart from the body, while the credit warning comes
  // before the steps so that it is read first.
  return (
    <Modal
      isNews
      visible
      onCloseModal={onCloseModal}
      footer={
        <Button
          title={Translate.ConfirmOrderModal_go_to_homepage_text}
          onPress={() => onGoToHomePage()}
          style={styles.button}
          textStyle={styles.buttonText}
          testID="go_to_homepage_modal"
        />
      }
    >
      <Modal.Container containerStyle={styles.container}>
        <Modal.Header title={Translate.ConfirmOrderModal_all_done_text} />
        <Modal.Body>
          <Text testID="confirm_order_modal_thank_you_text" style={styles.thanks}>
            {Translate.ConfirmOrderModal_thank_you_text}
          </Text>
          {isAsFirstChosen && !!Translate.ConfirmOrderModal_ArrivedAsFirstChosen && (
            <Text testID="confirm_order_modal_first_chosen_text" style={styles.firstChosen}>
              {Translate.ConfirmOrderModal_ArrivedAsFirstChosen}
            </Text>
          )}
          <View {...identified('payment_icon_container')} style={styles.centred}>
            <FastImage
              imagePath={getAppImagesById(AppImagesId.OrderConfirmImage)}
              imageWrapperStyle={styles.picture}
              testID="img_crl_card_image_"
            />
          </View>
          {isCreditBlock && <CreditNotice />}
          <WavyBorder style={styles.border} />
          <StepIndicatorControl stepData={steps} alignIndicator="vertical" labelContainerStyle={styles.step} />
        </Modal.Body>
      </Modal.Container>
    </Modal>
  );
}
