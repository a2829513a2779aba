/*
 * Draws a checkbox and a continue button that the caller drives wholly: no state is kept here, so
 * a tick shows only after the caller stores what onChange reports and passes it back as value. The
 * same value enables the button, which fixes the order: tick first, then continue.
 */
import { View } from 'react-native';

import { Button } from '@/components/atoms/Button';
import { CheckBox } from '@/components/atoms/CheckBox';
import { identified } from '@/components/atoms/identified';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { HtmlContentViewStyle as looks } from '@/theme';

import { styles } from './styles';

interface DocumentConsentProps {
  value: boolean;
  /**
   * Receives the wanted new state, the opposite of value, rather than the press event.
   */
  onChange: (value: boolean) => void;
  /** Heard only while the box is ticked. */
  onContinue: () => void;
  /**
   * Set by the caller, since one popup can hold two of these blocks at once.
   */
  checkBoxTestID: string;
}

/** Lets the user accept the document above it. */
export function DocumentConsent({ value, onChange, onContinue, checkBoxTestID }: DocumentConsentProps) {
  const { Translate } = useTranslate();
  // The disabled styles stand last in their arrays so that they win over the theme's. Once the box
  // is ticked they become false, which React Native skips.
  return (
    <View style={styles.container}>
      <CheckBox
        value={value}
        onPress={() => onChange(!value)}
        title={Translate.LegalPolicyView_content_legal_checkbox_info_message}
        testID={checkBoxTestID}
      />
      <View {...identified('vw_save_btn')}>
        <Button
          title={Translate.LegalPolicyView_content_continue_button}
          onPress={onContinue}
          disabled={!value}
          style={[looks.buttonStyle, styles.button, !value && styles.disabled]}
          textStyle={[looks.btnTextStyle, !value && styles.disabledText]}
          testID="btn_save_handle"
        />
      </View>
    </View>
  );
}
