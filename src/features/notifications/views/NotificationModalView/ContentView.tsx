/*
 * Lays out one notification as the inside of a popup: title, optional subtitle, image, description
 * and the buttons under them. The type of the notification decides the image's shape, whether a
 * button leads on to a screen, and whether a helpline card follows. It holds no state, and both
 * ways out, `redirect` and `close`, are handed in by the owner.
 */
import type { ComponentProps } from 'react';

import { Button } from '@/components/atoms/Button';
import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { FastImage } from '@/components/atoms/FastImage';
import { Modal } from '@/components/atoms/Modal';
import { Text } from '@/components/atoms/Text';
import { HelplineCard } from '@/components/molecules/HelplineCard';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { NOTIFICATION_TYPE } from '@/state/notifications/notificationTypes';
import type { NotificationData } from '@/state/notifications/types';

import { styles } from './styles';

interface ContentViewProps {
  notification: NotificationData;
  /**
   * Spread before `imageWrapperStyle` and `testID`, so values given here for those two are
   * overridden.
   */
  image: ComponentProps<typeof FastImage>;
  buttonTitle?: string;
  redirect: () => void;
  close: () => void;
}

/**
 * Two types have a frame of their own, and a type without one falls through to the full-width
 * square.
 */
function imageStyle(type: string) {
  if (type === NOTIFICATION_TYPE.ManualPush) return styles.manualImage;
  return type === NOTIFICATION_TYPE.TargetReminder ? styles.targetImage : styles.image;
}

export function ContentView({ notification, image, buttonTitle, redirect, close }: ContentViewProps) {
  const { Translate: texts } = useTranslate();
  const { type, title, subTitle, description, landingPage } = notification;
  // Its sender chose no screen, so there is none to lead to.
  const leadsNowhere = type === NOTIFICATION_TYPE.ManualPush && !landingPage;

  // The footer depends on the type. A manual push without a landing page gets only the close
  // button, one with a landing page gets the leading button too, and an order cancellation gets
  // both buttons and the helpline card. The `!!` before `subTitle` turns an empty text into false,
  // since React Native does not accept a bare string outside a text element.
  return (
    <Modal.Container containerStyle={styles.container}>
      <Modal.Header title={title} titleStyle={styles.title} numberOfLines={3} adjustsFontSizeToFit={false} />
      <Modal.Body bodyStyle={styles.body}>
        {!!subTitle && (
          <Text testID="notification_modal_help_text" style={styles.subTitle} numberOfLines={4}>
            {subTitle}
          </Text>
        )}
        <FastImage {...image} imageWrapperStyle={imageStyle(type)} testID="notification_modal_image" />
        <Text testID="notification_modal_help_text" style={styles.description}>
          {description}
        </Text>
      </Modal.Body>
      <Modal.Footer footerStyle={styles.footer}>
        {!leadsNowhere && (
          <ButtonRightArrow
            title={buttonTitle}
            onPress={redirect}
            touchableOpacityStyle={styles.lead}
            testID="notification_modal_try_again"
            touchableOpacityTestID="notification_modal_try_again"
          />
        )}
        <Button
          title={texts.Profile_close}
          onPress={close}
          textStyle={styles.closeText}
          testID="notification_modal_close_text"
        />
        {type === NOTIFICATION_TYPE.OrderCancellation && (
          <HelplineCard containerStyle={styles.helpline} textStyle={styles.helplineText} />
        )}
      </Modal.Footer>
    </Modal.Container>
  );
}
