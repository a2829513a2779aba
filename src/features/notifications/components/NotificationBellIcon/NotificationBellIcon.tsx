/*
 * Draws the header bell with the unread count on it. The count, its length and the press handler
 * come from useNotificationBellIcon; the view decides only whether the badge shows and how far
 * left it sits.
 */
import { TouchableOpacity, View } from 'react-native';

import { BasketBadge } from '@/components/atoms/BasketBadge';
import { Icon } from '@/components/atoms/Icon';
import { useNotificationBellIcon } from '@/features/notifications/hooks/useNotificationBellIcon';

import { styles } from './styles';

/**
 * Indexed by the count's length less one, so a length of 2 gives 14, and lengths above 3 are held
 * to the last entry, 17. A length of 0 would find nothing here.
 */
const badgeLeft = [12, 14, 17];

/** Counts the unread notifications and leads to them. With `callApi` it also keeps them fresh. */
export function NotificationBellIcon({ callApi = false }: { callApi?: boolean }) {
  const { notificationCount, handleNotificationClick } = useNotificationBellIcon({ callApi });
  const { count, length } = notificationCount;
  return (
    <TouchableOpacity
      testID="btn_header_bell_right"
      accessibilityLabel="btn_header_bell_Search_right"
      onPress={handleNotificationClick}
      style={styles.button}
    >
      <View>
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name="bell-outline"
          style={styles.bell}
          testID="icon_header_bell"
        />
        {!!count && (
          <BasketBadge
            value={count}
            containerStyle={[styles.badge, { left: badgeLeft[Math.min(length, 3) - 1] }]}
            textStyle={styles.count}
          />
        )}
      </View>
    </TouchableOpacity>
  );
}
