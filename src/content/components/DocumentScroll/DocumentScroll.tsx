import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { WavyBorder } from '@/components/atoms/WavyBorder';
import { ScrollView } from '@/components/organisms/ScrollView';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useAppSelector } from '@/state/hooks';
import { HtmlContentViewStyle as looks } from '@/theme';

import { styles } from './styles';

interface DocumentScrollProps {
  /** Without one the page says that there is none, as far as there is any content. */
  document: { title?: string } | undefined;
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
  titleTestID,
  notice,
  scrollToTopButtonStyle = looks.hcv_scrollToTop,
  children,
}: DocumentScrollProps) {
  const { Translate } = useTranslate();
  const hasContent = useAppSelector(state => state.global.htmlContentData.length > 0);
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
        hasContent && (
          <View style={looks.contentNotFoundStyle}>
            <Text style={looks.textStyle}>{Translate.LegalPolicyView_Content_Not_Found}</Text>
          </View>
        )
      )}
    </ScrollView>
  );
}
