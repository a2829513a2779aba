/*
 * Shows the language picker, the onboarding slides and two buttons for log-in and registration
 * over a radial gradient. The slides take the height that the picker and buttons leave, so the
 * buttons stay at the bottom of the screen. The component loads no content itself: it reads texts
 * and window size, and passes routes to RedirectToView.
 */
import { useWindowDimensions, View } from 'react-native';

import { Button, RadialGradient, SafeView } from '@/components/atoms';
import { views } from '@/config/routes/views';
import { LanguagePicker } from '@/content/components/LanguagePicker';
import { MexicoOnBoardingView } from '@/features/welcome/components/MexicoOnBoardingView';
import { useNavigate, useTranslate } from '@/hooks';
import { color } from '@/theme';

import { styles } from './styles';

/** The landing page of markets that greet with slides. */
export function MexicoWelcomeView() {
  // Puts the gradient's centre in the middle, 30% from the top: a window of 400 by 800 gives [200,
  // 240]. The hook renders again when the window changes size.
  const { width, height } = useWindowDimensions();
  const { Translate } = useTranslate();
  const { RedirectToView } = useNavigate();

  return (
    <RadialGradient center={[width / 2, height * 0.3]}>
      <SafeView style={styles.content}>
        <LanguagePicker titleStyle={styles.language} currentLanguageTitleFillColor={color._WHITE} />
        <View style={styles.slides}>
          <MexicoOnBoardingView />
        </View>
        <View style={styles.buttons}>
          <Button
            title={Translate.WelcomeView_login_button_label}
            onPress={() => RedirectToView(views.login)}
            style={styles.pill}
            textStyle={styles.loginText}
            testID="btn_login_text"
          />
          <Button
            title={Translate.WelcomeView_register_button_label}
            onPress={() => RedirectToView(views.registration)}
            style={[styles.pill, styles.register]}
            textStyle={styles.registerText}
            testID="btn_register_text"
          />
        </View>
      </SafeView>
    </RadialGradient>
  );
}
