import type { ReactNode } from 'react';

import { FormScroll } from '@/components/atoms/FormScroll';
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
      <FormScroll testID={scrollTestID} contentContainerStyle={styles.content}>
        {children}
      </FormScroll>
      {popups}
    </SafeView>
  );
}
