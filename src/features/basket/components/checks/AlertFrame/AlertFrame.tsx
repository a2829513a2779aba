/*
 * Draws the common body of the order alerts inside an overlay: an icon on a disc, a title, an
 * optional message and whatever button is passed as children. The caller owns `visible` and has to
 * turn it off when `onCloseModal` is called.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { OverlayModal } from '@/components/atoms/OverlayModal';
import { Text } from '@/components/atoms/Text';
import type { WindowProps } from '@/platform/window';

import { styles } from './styles';

export interface AlertProps extends Pick<WindowProps, 'isNews'> {
  visible?: boolean;
  title?: string;
  message?: string;
  /** The close icon, or the app going to the background. */
  onCloseModal: () => void;
}

interface AlertFrameProps extends AlertProps {
  /**
   * Typed by the Feather glyphs, the same set that the icon is drawn from.
   */
  drawing: keyof typeof Icon.Types.Feather.glyphMap;
  /** The button. */
  children?: ReactNode;
}

/** A red drawing, a heading and a message: why an order can't go on. */
export function AlertFrame({
  visible = false,
  title,
  message,
  onCloseModal,
  isNews,
  drawing,
  children,
}: AlertFrameProps) {
  // Nothing is mounted while hidden, and leaving out `visible` counts as hidden.
  if (!visible) return null;
  return (
    <OverlayModal
      visible
      isNews={isNews}
      onCloseModal={onCloseModal}
      containerStyle={styles.body}
      renderBody={() => (
        <>
          <View style={styles.drawingBox}>
            <Icon type={Icon.Types.Feather} name={drawing} style={styles.drawing} />
          </View>
          <Text testID="txt_alert_title" style={styles.title}>
            {title}
          </Text>
          {!!message && <Text style={styles.message}>{message}</Text>}
          {children}
        </>
      )}
    />
  );
}
