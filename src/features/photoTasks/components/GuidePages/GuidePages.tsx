/*
 * Lays out the two full-screen pages that explain a photo challenge, one on a gradient and one on
 * a pale ground. Both take their content as children and their button area as `footer`. The
 * children scroll, while the footer stands after the scroll view and so stays in view however long
 * the text is. Both also draw LightStatusBar, since their headers are dark.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';

import { Icon } from '@/components/atoms/Icon';
import { identified } from '@/components/atoms/identified';
import { SafeView } from '@/components/atoms/SafeView';
import { Text } from '@/components/atoms/Text';
import { Gradient, Toolbar } from '@/features/sellMore/components/ChallengePage/parts';
import { color, DomineRegular, share, theme } from '@/theme';

import { LightStatusBar } from './LightStatusBar';

interface PageProps {
  title: string;
  /** In place of going back one screen. */
  onBack?: () => void;
  footer: ReactNode;
  children: ReactNode;
}

interface IntroductionProps extends PageProps {
  /**
   * True when left out; false asks the header for no left container, and `onBack` then has nothing
   * to hang on.
   */
  hasBack?: boolean;
  onClose: () => void;
  closeTestID: string;
}

/** What a photo challenge asks for, on the gradient. */
export function IntroductionPage({
  title,
  hasBack = true,
  onBack,
  onClose,
  closeTestID,
  footer,
  children,
}: IntroductionProps) {
  // Built apart from the page because the gradient's header takes it as its right container. The
  // hit area reaches 12 beyond the 24-wide icon on each side.
  const close = (
    <TouchableOpacity {...identified(closeTestID)} hitSlop={12} onPress={() => onClose()}>
      <Icon type={Icon.Types.Ionicons} name="close-outline" size={24} color={color._WHITE} />
    </TouchableOpacity>
  );
  return (
    <Gradient title={title} header={{ isLeftContainer: hasBack, onBackClick: onBack, rightContainer: close }}>
      <LightStatusBar />
      <SafeView style={styles.fill}>
        <ScrollView bounces={false} contentContainerStyle={styles.introduction}>
          {children}
        </ScrollView>
        {footer}
      </SafeView>
    </Gradient>
  );
}

/** How its photos are to be taken. */
export function GuidelinesPage({ title, subtitle, onBack, footer, children }: PageProps & { subtitle: string }) {
  return (
    <SafeView style={styles.pale}>
      <LightStatusBar />
      <Toolbar headerText={title} onBackClick={onBack} containerStyle={styles.header} />
      <ScrollView bounces={false}>
        <Text testID="subtitle" style={styles.subtitle} value={subtitle} />
        {children}
      </ScrollView>
      {footer}
    </SafeView>
  );
}

/**
 * `flexGrow` lets a short introduction fill the height of the scroll view and a long one still
 * grow past it; `flex: 1` there would hold the content to the visible height.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  introduction: { flexGrow: 1, gap: share(5), padding: share(6) },
  pale: { flex: 1, backgroundColor: color._f2f8fd },
  header: { borderBottomLeftRadius: share(6), borderBottomRightRadius: share(6), backgroundColor: color._0073DA },
  subtitle: {
    margin: share(6),
    fontFamily: DomineRegular,
    fontSize: share(6),
    textAlign: 'center',
    color: theme.PRIMARY_COLOR,
  },
});
