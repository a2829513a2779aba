/*
 * Wraps the common Button in the look shared by activities, passing the props through and
 * switching both background and text colour when disabled is set.
 */
import { StyleSheet } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { color, SourceSansProSemiBold, share, theme } from '@/theme';

interface ActivityButtonProps {
  title: string;
  disabled?: boolean;
  onPress: () => void;
  testID: string;
}

/** The blue pill that begins or sends an activity; grey while it can't. */
export const ActivityButton = (props: ActivityButtonProps) => (
  <Button
    {...props}
    style={[styles.button, props.disabled && styles.disabled]}
    textStyle={[styles.text, props.disabled && styles.disabledText]}
  />
);

/**
 * The disabled entries hold colours only. In a style array later entries win, so a disabled button
 * keeps its shape and font.
 */
const styles = StyleSheet.create({
  button: { paddingHorizontal: share(3), borderRadius: share(25), backgroundColor: theme.PRIMARY_COLOR },
  disabled: { backgroundColor: color._Disable_Buttons },
  text: { fontFamily: SourceSansProSemiBold, fontWeight: '600', color: color._WHITE },
  disabledText: { color: color._Disable_Text },
});
