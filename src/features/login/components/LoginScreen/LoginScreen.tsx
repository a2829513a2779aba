/*
 * Frames the log-in with a header above, a scrolling form in the middle and popups on top. The
 * caller supplies both the form and the popups, so the screen itself holds no log-in state. The
 * header's back press goes to the caller, while its register button navigates straight to the
 * registration.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormScroll } from '@/components/atoms/FormScroll';
import { SafeView } from '@/components/atoms/SafeView';
import { Header } from '@/components/organisms/Header';
import { views } from '@/config/routes/views';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';

import { styles } from './styles';

interface LoginScreenProps {
  onBackClick: () => void;
  children: ReactNode;
  /** What lies over the screen. */
  popups: ReactNode;
}

/** The log-in screen of markets that lead to the registration from its header. */
export function LoginScreen({ onBackClick, children, popups }: LoginScreenProps) {
  const { Translate: texts } = useTranslate();
  const { RedirectToView } = useNavigate();
  return (
    <SafeView testID="vw_login" fsClass="fs-unmask" style={styles.screen}>
      <View testID="vw_header_container">
        <Header
          isLeftContainer
          onBackClick={onBackClick}
          isRightContainer
          isRegisterLink
          isRegisterButtonActive
          registerButtonText={texts.WelcomeView_register_button_label}
          onRegisterButtonClick={() => RedirectToView(views.registration)}
        />
      </View>
      <FormScroll contentContainerStyle={styles.content}>{children}</FormScroll>
      {popups}
    </SafeView>
  );
}
