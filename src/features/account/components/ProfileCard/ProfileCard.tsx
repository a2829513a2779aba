/*
 * Lays out a user's card as a row: photo, texts, pencil. The card keeps no state and changes
 * nothing itself; a press on the pencil goes straight to `onPress`. The photo, name and role carry
 * the `fs-mask` class, while the placeholder shows no user data and goes without it.
 */
import { Image, TouchableOpacity, View } from 'react-native';

import { CardView } from '@/components/atoms/CardView';
import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

/**
 * An empty address counts as none: `userImage` is tested for truth, so both '' and undefined give
 * the person icon instead of an image.
 */
interface ProfileCardProps {
  details: { fullName: string; role: string };
  /** The photo's address. */
  userImage?: string;
  /**
   * Only stops the presses; the pencil is drawn in the same style either way.
   */
  disabledEditIocn?: boolean;
  /**
   * Called by the pencil alone. A press on the rest of the card does nothing.
   */
  onPress: () => void;
}

/** Photo, name and role of a user, with a pencil that leads to changing them. */
export function ProfileCard({ details, userImage, disabledEditIocn = false, onPress }: ProfileCardProps) {
  return (
    <CardView style={styles.card}>
      {userImage ? (
        <View fsClass="fs-mask">
          <Image {...identified(userImage)} source={{ uri: userImage }} style={styles.photo} />
        </View>
      ) : (
        <View style={[styles.photo, styles.placeholder]}>
          <Icon type={Icon.Types.Ionicons} name="person" style={styles.person} />
        </View>
      )}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={2} fsClass="fs-mask">
          {details.fullName}
        </Text>
        <Text style={styles.role} fsClass="fs-mask">
          {details.role}
        </Text>
      </View>
      <TouchableOpacity
        {...identified('pencil_circle_touchable_button')}
        disabled={disabledEditIocn}
        hitSlop={8}
        onPress={onPress}
      >
        <Icon
          type={Icon.Types.MaterialCommunityIcons}
          name="pencil-circle"
          style={styles.pencil}
          testID="vw_pencil_circle"
        />
      </TouchableOpacity>
    </CardView>
  );
}
