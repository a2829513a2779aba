import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { CustomKeyboardAvoidingView } from '@/components/atoms/CustomKeyboardAvoidingView';
import { SafeView } from '@/components/atoms/SafeView';
import { Header } from '@/components/organisms/Header';

import { styles } from './styles';

interface ProfileScreenProps {
  title: string;
  children: ReactNode;
  /** What lies over the screen. */
  popups: ReactNode;
  testID?: string;
  scrollTestID?: string;
}

/** A form about the user's own data, below a header that leads back. */
export function ProfileScreen({ title, children, popups, testID, scrollTestID }: ProfileScreenProps) {
  return (
    <SafeView testID={testID} style={styles.screen}>
      <Header isLeftContainer isTextContainer headerText={title} />
      <CustomKeyboardAvoidingView>
        <ScrollView testID={scrollTestID} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
          {children}
        </ScrollView>
      </CustomKeyboardAvoidingView>
      {popups}
    </SafeView>
  );
}
