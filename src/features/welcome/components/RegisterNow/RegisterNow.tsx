/*
 * Shows a single arrow button that invites the user to register. It only supplies the translated
 * label and passes the press to the caller, who decides where registration starts.
 */
import { View } from 'react-native';

import { ButtonRightArrow } from '@/components/atoms/ButtonRightArrow';
import { identified } from '@/components/atoms/identified';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { styles } from './styles';

/** The way to register for those who have read on. */
export function RegisterNow({ onPress }: { onPress: () => void }) {
  const { Translate } = useTranslate();
  return (
    <View {...identified('btn_register_container')} style={styles.container}>
      <ButtonRightArrow
        title={Translate.WelcomeView_register_now_button_label}
        onPress={onPress}
        touchableOpacityTestID="btn_register_now"
      />
    </View>
  );
}
