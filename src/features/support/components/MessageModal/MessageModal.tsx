/*
 * Builds the content of a message card and hands it to `OverlayModal` as a render function. The
 * caller owns the visibility: a press on the button only calls `onButtonPress`, so it is the
 * caller who must set `visible` to false.
 */
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';

import { SuccessDrawing, WarningDrawing } from './drawings';
import { styles } from './styles';

/**
 * Frozen, so the values that the body compares with can't be changed at run time.
 */
export const MessageModalIconKind = Object.freeze({ SUCCESS: 'success', WARNING: 'warning' });

interface MessageModalProps {
  visible?: boolean;
  /** One of `MessageModalIconKind`; any other shows no drawing. */
  iconKind?: string;
  title?: string;
  message?: string;
  buttonTitle?: string;
  /**
   * Optional: the button is drawn without it too, and a press then does nothing.
   */
  onButtonPress?: () => void;
  /** Without it there is no close icon. */
  onCloseModal?: () => void;
  /** Names the button otherwise. */
  buttonIds?: { testID: string; viewTestID: string };
}

/**
 * The default for `buttonIds` as a whole; a caller's object replaces both ids and isn't merged
 * with these.
 */
const ownButtonIds = { testID: 'btn_messagemodal_button', viewTestID: 'btn_messagemodal_button' };

/** A card over the screen with a drawing, a few words and one button. */
export function MessageModal({
  visible = false,
  iconKind = MessageModalIconKind.SUCCESS,
  title,
  message,
  buttonTitle = 'OK',
  onButtonPress,
  onCloseModal,
  buttonIds = ownButtonIds,
}: MessageModalProps) {
  // Made on each render, so it shows the current props. An unknown kind leaves the drawing's view
  // empty but in place, and the button's wrapper keeps the press event from the caller's handler.
  const body = () => (
    <View testID="vw_messagemodal_container" style={styles.body}>
      <View testID="vw_messagemodal_icon" style={styles.drawing}>
        {iconKind === MessageModalIconKind.SUCCESS && <SuccessDrawing />}
        {iconKind === MessageModalIconKind.WARNING && <WarningDrawing />}
      </View>
      <Text testID="tx_messagemodal_title" style={styles.title}>
        {title}
      </Text>
      <Text testID="tx_messagemodal_message" style={styles.message}>
        {message}
      </Text>
      <View testID="vw_messagemodal_button_container" style={styles.button}>
        <ButtonRightArrow
          {...buttonIds}
          title={buttonTitle}
          showIcon={false}
          titleContainerStyle={styles.buttonTitle}
          onPress={() => onButtonPress?.()}
        />
      </View>
    </View>
  );
  return <OverlayModal isNews visible={visible} onCloseModal={onCloseModal} renderBody={body} />;
}
