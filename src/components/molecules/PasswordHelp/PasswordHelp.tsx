import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { Text } from '@/components/atoms/Text';
import { passwordCheckType } from '@/config/constants/account';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { type PasswordType, passwordTypes, rulesOf } from './rules';
import { styles } from './styles';

interface PasswordHelpProps {
  value?: string;
  /** The user's phone number or mail address, which his password may not hold. */
  username?: string;
  /** What the form's other password field holds. */
  password?: string;
  /** Lists what is missing even while nothing is typed. */
  isError?: boolean;
  /** Called while both fields hold text and they differ, or a rule is broken. */
  setError?: () => void;
  /** Called while both fields hold the same text. */
  onClearError?: () => void;
  style?: StyleProp<ViewStyle>;
  type?: PasswordType;
  requireSpecialCharacter?: boolean;
}

/** The rules under a password field, ticked off while the user types. */
export function PasswordHelp({
  value = '',
  username,
  password = '',
  isError = false,
  setError,
  onClearError,
  style,
  type = passwordTypes.Password,
  requireSpecialCharacter = false,
}: PasswordHelpProps) {
  const { Translate: texts } = useTranslate();
  const [rules] = useState(() => rulesOf(type, requireSpecialCharacter));
  const results = rules.map(rule => ({ ...rule, isMet: rule.isMet({ value, username, password }) }));

  const report = useEffectEvent(() => {
    const isSame = value === password;
    if (isSame) onClearError?.();
    if (!isSame || results.some(({ isMet }) => !isMet)) setError?.();
  });
  useEffect(() => {
    if (value && password) report();
  }, [value, password]);

  const isPassword = type === passwordTypes.Password;
  if (!value && !isError) {
    const bullet = isPassword ? '  •  ' : '';
    const lines = rules.map(({ label }) => bullet + texts[label]);
    if (isPassword) lines.unshift(texts.Authentication_password_validate_popup_title);
    return (
      <View style={[styles.container, style]}>
        <Text testID="vws_input_label" style={styles.text}>
          {lines.join('\n')}
        </Text>
      </View>
    );
  }

  const isTooShort = results.some(({ kind, isMet }) => kind === passwordCheckType.Length && !isMet);
  return (
    <View style={[styles.container, style]}>
      {isPassword && (
        <Text testID="vws_input_label" style={[styles.text, isTooShort && styles.broken]}>
          {texts.Authentication_password_validate_error}
        </Text>
      )}
      {results.map(({ kind, label, isMet }) => (
        <View key={kind} style={styles.row}>
          <Icon
            type={Icon.Types.Ionicons}
            name={isMet ? 'checkmark-circle-outline' : 'close-circle-outline'}
            style={[styles.icon, isMet ? styles.met : styles.broken]}
            testID="circle-check"
          />
          <Text testID="vws_input_label" style={[styles.text, styles.label, isMet ? styles.met : styles.broken]}>
            {texts[label]}
          </Text>
        </View>
      ))}
    </View>
  );
}

PasswordHelp.Types = passwordTypes;
