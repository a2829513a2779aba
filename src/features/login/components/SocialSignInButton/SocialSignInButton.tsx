/*
 * Draws one sign-in option as a pressable card with a picture and a text. It keeps no selection
 * itself: the parent passes isSelected and must see to it that one option at most is chosen.
 */
import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { SocialSignInButtonIconType } from '@/config/constants/account';
import type { ValueOf } from '@/utils/values';

import { GoogleLogo } from './GoogleLogo';
import { styles } from './styles';

/**
 * The type demands a picture for each icon type, so a newly added type fails to compile until it
 * has one here. The elements are created once, when the module loads, and shared by all buttons.
 */
const pictures: Readonly<Record<ValueOf<typeof SocialSignInButtonIconType>, ReactNode>> = {
  [SocialSignInButtonIconType.EMAIL]: (
    <Icon type={Icon.Types.MaterialCommunityIcons} name="email-outline" style={styles.icon} testID="icn_email" />
  ),
  [SocialSignInButtonIconType.GOOGLE]: <GoogleLogo />,
  [SocialSignInButtonIconType.PHONE]: (
    <Icon type={Icon.Types.MaterialCommunityIcons} name="cellphone" style={styles.icon} testID="icn_phone" />
  ),
};

interface SocialSignInButtonProps {
  iconType: keyof typeof pictures;
  text: string;
  onPress: () => void;
  isSelected?: boolean;
  testID?: string;
}

/** One of several ways to sign in, to be chosen before the next step. */
export function SocialSignInButton({ iconType, text, onPress, isSelected = false, testID }: SocialSignInButtonProps) {
  // Screen readers hear a radio button with its checked state, since colour alone wouldn't tell
  // them of the choice.
  return (
    <TouchableOpacity
      accessibilityRole="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={[styles.button, isSelected ? styles.selected : styles.raised]}
      testID={testID}
    >
      <View style={styles.picture}>{pictures[iconType]}</View>
      <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
    </TouchableOpacity>
  );
}
