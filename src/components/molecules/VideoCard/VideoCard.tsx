/*
 * Draws a poster under a veil with a play icon, and the title below it. The card keeps no state
 * and plays nothing itself: a press on the icon goes straight to `onSelection`.
 */
import { View } from 'react-native';

import { FastImage } from '@/components/atoms/FastImage';
import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface VideoCardProps {
  /** The poster's address. */
  imagePath?: string;
  /**
   * An absent or empty title draws no text element at all.
   */
  title?: string;
  /** A press on the play icon. */
  onSelection: () => void;
  /**
   * Goes to the poster as it is, and ends the ids of icon and title: `a` gives
   * `vw_videos_title_a`.
   */
  testID?: string;
}

/** A video before it plays. */
export function VideoCard({ imagePath, title, onSelection, testID = '' }: VideoCardProps) {
  return (
    <View style={styles.card}>
      <View style={styles.picture}>
        {!!imagePath && (
          <FastImage imagePath={imagePath} resizeMode="stretch" imageWrapperStyle={styles.poster} testID={testID} />
        )}
        <View style={styles.veil}>
          <Icon
            type={Icon.Types.Ionicons}
            name="play"
            style={styles.icon}
            onPress={onSelection}
            testID={`vw_videos_wrapper_icon_${testID}`}
          />
        </View>
      </View>
      {!!title && (
        <Text testID={`vw_videos_title_${testID}`} style={styles.title}>
          {title}
        </Text>
      )}
    </View>
  );
}
