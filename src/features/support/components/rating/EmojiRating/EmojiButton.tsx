/*
 * Draws one choice of a rating as a radio button for screen readers. The caller holds the
 * selection and passes it in.
 */
import { Pressable } from 'react-native';

import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface EmojiButtonProps {
  /**
   * Left out when missing or empty, while the label's text element stays.
   */
  emoji?: string;
  label?: string;
  isSelected?: boolean;
  onPress: () => void;
}

export function EmojiButton({ emoji, label, isSelected = false, onPress }: EmojiButtonProps) {
  return (
    <Pressable
      role="radio"
      aria-checked={isSelected}
      style={[styles.tile, isSelected && styles.selected]}
      onPress={onPress}
    >
      {!!emoji && <Text style={styles.emoji}>{emoji}</Text>}
      <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
    </Pressable>
  );
}
