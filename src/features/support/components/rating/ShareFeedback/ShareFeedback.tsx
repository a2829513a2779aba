/*
 * Draws two modals, the feedback form and the thanks, from the state of useShareFeedback. The
 * hook's shown value is either form or thanks, so the two are never visible together. A pressed
 * face and the typed comment go into the hook, the button posts them, and a post that is taken
 * switches to the thanks. Closing is left to the owner: onCloseModal serves both modals and the
 * button of the thanks.
 */
import { Image } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { Modal } from '@/components/atoms/Modal';
import { Text } from '@/components/atoms/Text';
import { CommentField } from '@/features/support/components/CommentField';
import { MessageModal } from '@/features/support/components/MessageModal';
import { EmojiRating } from '@/features/support/components/rating/EmojiRating';
import { useShareFeedback } from '@/features/support/hooks/rating/useShareFeedback';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';
import { color } from '@/theme';

import { styles } from './styles';

/** Asks how the pending ticket was handled. It shows for as long as its owner draws it. */
export function ShareFeedback({ onCloseModal }: { onCloseModal: () => void }) {
  const { CustomerServiceTranslation: texts } = useTranslate();
  // The hook does not set shown back to the form, so a second round needs a fresh mount. It keeps
  // the rating id to send while EmojiRating keeps its own mark; one press sets both.
  const feedback = useShareFeedback();

  // A face is required, a comment is not. The button is also disabled while a post runs, because
  // canSubmit is false then.
  return (
    <>
      <Modal
        visible={feedback.shown === 'form'}
        dismissKeyboard
        onCloseModal={onCloseModal}
        popUpBackgroundColor={color._F2F8FD}
        iconStyle={styles.close}
      >
        <Modal.Container testId="vw_share_feedback" containerStyle={styles.container}>
          <Modal.Header title={texts.feedback_title} titleStyle={styles.title} />
          <Text style={styles.text}>{texts.feedback_subTitle}</Text>
          <Image source={images.helpCenter} resizeMode="contain" style={styles.picture} />
          <Text style={styles.text}>{texts.feedback_message}</Text>
          <EmojiRating ratingData={feedback.tiles} onRatingSelected={feedback.setSelectedRatingId} />
          <CommentField
            title={texts.feedback_commentsTitle}
            placeholder={texts.feedback_commentsPlaceholder}
            limitText={texts.feedback_commentsMaxLength}
            value={feedback.comment}
            onChangeText={feedback.setComment}
            testID="txtInput_ticket_feedback"
          />
          <ButtonRightArrow
            title={texts.feedback_confirmButtonTitle}
            iconName="check"
            disabled={!feedback.canSubmit}
            isLoading={feedback.isPosting}
            onPress={feedback.postFeedback}
            touchableOpacityTestID="btn_send_ticket_feedback"
          />
        </Modal.Container>
      </Modal>
      <MessageModal
        visible={feedback.shown === 'thanks'}
        title={texts.feedback_ackTitle}
        message={texts.feedback_ackMessage}
        buttonTitle={texts.feedback_ackButtonTitle}
        onButtonPress={onCloseModal}
        onCloseModal={onCloseModal}
      />
    </>
  );
}
