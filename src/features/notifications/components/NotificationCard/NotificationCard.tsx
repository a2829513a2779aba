/*
 * Shows one notification as a pressable card, with its picture on the left and the title and an
 * optional description on the right. The type leads through cardIcons to an image id, which
 * useAppImage turns into the picture. The card keeps no state and leaves the press to its owner.
 */
import { Pressable, View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { cardIcons } from '@/features/notifications/cardIcons';
import { useAppImage } from '@/hooks/useAppImage';
import type { NotificationData } from '@/state/notifications/types';

import { styles } from './styles';

interface NotificationCardProps {
  item: NotificationData;
  onPress: () => void;
  /**
   * Ends the test ids of the card's parts, so it should differ between the cards of a list.
   */
  testID: string | number;
}

/** One notification in a list. The band behind it tells whether it was read. */
export function NotificationCard({ item, onPress, testID }: NotificationCardProps) {
  const { getAppImagesById } = useAppImage();
  const { type, title, subTitle, description, isUnread } = item;
  // Undefined for a type that the map does not hold; the image lookup is then skipped and
  // FastImage gets no path.
  const icon = cardIcons.get(type);

  // The band's colour sits on the outer view, so a notification without isUnread looks read. The
  // press handler is wrapped because onPress takes no arguments, which keeps the press event from
  // reaching it.
  return (
    <View {...identified(`vw_notificationCard_container_${testID}`)} style={isUnread ? styles.unread : styles.read}>
      <Pressable
        {...identified(`pressable_notification_card_${testID}`)}
        onPress={() => onPress()}
        style={styles.target}
      >
        <View {...identified(`vw_notificationCard_innerContainer_${testID}`)} style={styles.card}>
          <View {...identified(`vw_innerContainer_imageContainer_${testID}`)} style={styles.iconColumn}>
            <FastImage
              imagePath={icon && getAppImagesById(icon)}
              imageWrapperStyle={styles.icon}
              testID={`notification_card_image_${testID}`}
            />
          </View>
          <View {...identified(`vw_notificationCard_rightContainer_${testID}`)} style={styles.texts}>
            <Text
              testID={`vw_notificationCard_title_${testID}`}
              numberOfLines={2}
              style={[styles.title, (subTitle === null || description === null) && styles.titleAlone]}
            >
              {title}
            </Text>
            {!!description && (
              <Text testID={`vw_notificationCard_description_${testID}`} numberOfLines={1} style={styles.description}>
                {description}
              </Text>
            )}
          </View>
        </View>
      </Pressable>
    </View>
  );
}
