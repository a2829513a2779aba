/*
 * Shows one notification as a popup, joining the navigation parameters, the hook that works out
 * its content, and `ContentView`. The parameters go into the hook first, and what comes back is
 * split between the frame (`background`, `close`) and the content.
 */
import { View } from 'react-native';

import { Modal } from '@/components/atoms/Modal';
import { NavigationModalWrapper } from '@/components/atoms/NavigationModalWrapper';
import { useNotificationModalView } from '@/features/notifications/hooks/useNotificationModalView';
import type { NotificationModalProps } from '@/features/notifications/types';
import { getParameters } from '@/hooks/navigation/modalRefs';
import { useCloseOnBack } from '@/hooks/navigation/useCloseOnBack';

import { ContentView } from './ContentView';
import { styles } from './styles';

interface NotificationModalViewProps {
  /**
   * `modalId` travels beside the owner's own properties and is not part of
   * `NotificationModalProps`.
   */
  route: { params: NotificationModalProps & { modalId: string } };
}

/** One notification in full, over the screen before it. Owners open it through its `Wrapper`. */
export function NotificationModalView(props: NotificationModalViewProps) {
  const params = getParameters<NotificationModalProps>(props);
  // What remains in `content` has to cover the image, the button title and the redirect that
  // `ContentView` takes.
  const { background, close, ...content } = useNotificationModalView(params);
  // Gets the owner's callback, which may be undefined, and not the `close` of the hook.
  useCloseOnBack(params.onCloseModal);

  // The frame and the button in the footer share one `close`, so both ways of closing act alike.
  return (
    <View testID="notification_modal" accessibilityLabel="notification_modal" style={styles.screen}>
      <Modal.ModalWrapper popUpBackgroundColor={background} iconStyle={styles.closeIcon} onCloseModal={close}>
        <ContentView {...content} notification={params.notificationItemData} close={close} />
      </Modal.ModalWrapper>
    </View>
  );
}

NotificationModalView.Wrapper = NavigationModalWrapper<NotificationModalProps>;
