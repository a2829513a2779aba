import { useIsFocused } from '@react-navigation/native';
import { StatusBar } from 'react-native';

/** Only while its screen has the focus: the bar that was drawn last holds for the screens above too. */
export function LightStatusBar() {
  return useIsFocused() && <StatusBar translucent animated backgroundColor="transparent" barStyle="light-content" />;
}
