/*
 * Lays out a scrolling page with two states, chosen by whether a document was passed. With one, it
 * stacks the notice, the title over its wavy line, and the children; without one, EmptyList gets
 * the load state and a not-found text, and neither notice nor children appear. Nothing is loaded
 * here: the caller supplies both the document and the state of its loading.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { EmptyList } from '@/components/molecules/EmptyList';
import { ScrollView } from '@/components/organisms/ScrollView';
import { useTranslate } from '@/hooks/formats/useTranslate';
import type { LoadState } from '@/hooks/loading/loadState';
import { HtmlContentViewStyle as looks } from '@/theme';

import { styles } from './styles';

interface DocumentScrollProps {
  /** Without one the page says so. */
  document: { title?: string } | undefined;
  /**
   * Matters only while document is undefined; a document that is present is drawn whatever this
   * says.
   */
  loadState: LoadState;
  /**
   * Goes on the title's text, so it is absent from the page when the title is missing or empty.
   */
  titleTestID?: string;
  /** Drawn before the title. */
  notice?: ReactNode;
  scrollToTopButtonStyle?: StyleProp<ViewStyle>;
  /** The text, and what follows it. */
  children: ReactNode;
}

/** The page of a document under its header. */
export function DocumentScroll({
  document,
  loadState,
  titleTestID,
  notice,
  scrollToTopButtonStyle = looks.hcv_scrollToTop,
  children,
}: DocumentScrollProps) {
  const { Translate } = useTranslate();
  // The double negation on the title turns an empty string into false. React Native refuses a bare
  // string outside a Text, even where the condition was meant to draw nothing.
  return (
    <ScrollView
      showsScrollToTopButton
      scrollToTopButtonStyle={scrollToTopButtonStyle}
      contentContainerStyle={[looks.innerContainer, styles.page]}
    >
      {document ? (
        <>
          {notice}
          {!!document.title && (
            <View style={styles.heading}>
              <Text style={looks.title} testID={titleTestID}>
                {document.title}
              </Text>
              <WavyBorder style={[looks.wavyBorder, styles.border]} />
            </View>
          )}
          {children}
        </>
      ) : (
        <EmptyList isCompact loadState={loadState}>
          <View style={looks.contentNotFoundStyle}>
            <Text style={looks.textStyle}>{Translate.LegalPolicyView_Content_Not_Found}</Text>
          </View>
        </EmptyList>
      )}
    </ScrollView>
  );
}
