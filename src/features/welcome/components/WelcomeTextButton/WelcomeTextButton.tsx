/*
 * Places the login and register buttons side by side with a separator word between them. The
 * button labels are translated here, while the separator's text and both press handlers come from
 * the parent.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { identified } from '@/components/atoms/identified';
import { Text } from '@/components/atoms/Text';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

interface WelcomeTextButtonProps {
  onLoginClick: () => void;
  onRegisterClick: () => void;
  separatorText: string;
  /** For a language whose labels are long. */
  isReduceRegisterButtonFontSize: boolean;
}

/** The two ways into the app. */
export function WelcomeTextButton({
  onLoginClick,
  onRegisterClick,
  separatorText,
  isReduceRegisterButtonFontSize,
}: WelcomeTextButtonProps) {
  const { Translate } = useTranslate();
  // Either false, which React Native ignores in a style array, or the smaller font size. It stands
  // last in both textStyle arrays so that it overrides what comes before, and it goes on both
  // labels, not just the register one, which keeps the pair the same size.
  const reduced = isReduceRegisterButtonFontSize && styles.reduced;
  return (
    <View {...identified('vw_login_button_container')} style={styles.row}>
      <View {...identified('btn_login')} style={styles.place}>
        <Button
          title={Translate.WelcomeView_login_button_label}
          onPress={onLoginClick}
          style={[styles.pill, styles.login]}
          textStyle={[styles.loginText, reduced]}
          testID="btn_login_text"
        />
      </View>
      <Text style={styles.separator}>{separatorText}</Text>
      <View {...identified('btn_register')} style={styles.place}>
        <Button
          title={Translate.WelcomeView_register_button_label}
          onPress={onRegisterClick}
          style={[styles.pill, styles.register]}
          textStyle={[styles.registerText, reduced]}
          testID="btn_rigister_on_press"
        />
      </View>
    </View>
  );
}
