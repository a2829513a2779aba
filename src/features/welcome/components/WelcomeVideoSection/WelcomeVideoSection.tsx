/*
 * Shows a card with a player icon and a title, and calls back when it is pressed. The whole card
 * is the touch target, and no video is loaded here.
 */
import { Image, TouchableOpacity } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { images } from '@/resources/images';

import { styles } from './styles';

interface WelcomeVideoSectionProps {
  /**
   * May be left out; the card then shows the icon beside an empty title and can still be pressed.
   */
  instructionsTitle?: string;
  onVideoClick: () => void;
}

/** Leads to the video that shows how to register. */
export function WelcomeVideoSection({ instructionsTitle, onVideoClick }: WelcomeVideoSectionProps) {
  return (
    <TouchableOpacity
      {...identified('welcome_video_player_wrap')}
      activeOpacity={0.8}
      style={styles.card}
      onPress={onVideoClick}
    >
      <Image source={images.VideoPlayerIcon} resizeMode="contain" style={styles.picture} />
      <Text {...identified('welcome_video_player_title')} style={styles.title}>
        {instructionsTitle}
      </Text>
    </TouchableOpacity>
  );
}
