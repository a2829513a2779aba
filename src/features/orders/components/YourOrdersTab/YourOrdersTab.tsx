/*
 * Draws a bar with two tabs, one for online and one for delivered orders. The owner holds the
 * selection: a press only calls back, and the highlight moves once isSecondSelected changes. That
 * one flag drives both tabs, so exactly one is selected at a time.
 */
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';

import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';

import { styles } from './styles';

interface YourOrdersTabProps {
  firstTabText?: string;
  secondTabText?: string;
  isSecondSelected: boolean;
  onOnlineOrders: () => void;
  onDeliveredOrders: () => void;
  tabStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
}

export function YourOrdersTab({ isSecondSelected, ...props }: YourOrdersTabProps) {
  // The selected tab is disabled, so pressing it again does not repeat its callback. The callbacks
  // are called without the press event.
  const tab = (id: string, text: string | undefined, isSelected: boolean, onPress: () => void) => (
    <Pressable
      {...identified(id)}
      role="tab"
      aria-selected={isSelected}
      disabled={isSelected}
      onPress={() => onPress()}
      style={[styles.tab, isSelected && styles.selected, props.tabStyle]}
    >
      <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
    </Pressable>
  );
  return (
    <View {...identified('tb_your_orders_tab')} style={[styles.bar, props.containerStyle]}>
      {tab('online_orders_tab', props.firstTabText, !isSecondSelected, props.onOnlineOrders)}
      {tab('delivered_orders_tab', props.secondTabText, isSecondSelected, props.onDeliveredOrders)}
    </View>
  );
}
