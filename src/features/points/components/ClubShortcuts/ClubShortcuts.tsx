/*
 * Draws three equal shortcuts, each a round icon over a label. The component does no navigation
 * itself: it builds a list that pairs each label with a callback from its props and maps it to
 * buttons, so their order on screen is the order of the list.
 */
import { Image, TouchableOpacity, View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { images } from '@/resources/images';

import { styles } from './styles';

/**
 * All three callbacks are required and run directly on a press, so closing a surrounding sheet
 * first is up to the caller.
 */
interface ClubShortcutsProps {
  onHistory: () => void;
  onEarn: () => void;
  onRewards: () => void;
}

/** The club's three round buttons. */
export function ClubShortcuts({ onHistory, onEarn, onRewards }: ClubShortcutsProps) {
  const { Translate } = useTranslate();
  // Each id serves as both React key and testID, so it must stay unique within the list.
  const shortcuts = [
    {
      id: 'redirect_to_points_history',
      icon: images.historyIcon,
      label: Translate.AboutLumora_history_button_label,
      onPress: onHistory,
    },
    {
      id: 'redirect_to_targets',
      icon: images.shopIcon,
      label: Translate.AboutLumora_earn_point_button_label,
      onPress: onEarn,
    },
    {
      id: 'redirect_to_Reward_catalogue',
      icon: images.medalIcon,
      label: Translate.AboutLumora_reward_button_label,
      onPress: onRewards,
    },
  ];
  return (
    <View style={styles.row}>
      {shortcuts.map(({ id, icon, label, onPress }) => (
        <TouchableOpacity key={id} testID={id} accessibilityRole="button" onPress={onPress} style={styles.shortcut}>
          <View style={styles.circle}>
            <Image testID="img_filterIcon" source={icon} resizeMode="contain" style={styles.icon} />
          </View>
          <Text style={styles.label}>{label}</Text>
        </TouchableOpacity>
      ))}
    </View>
  );
}
