import type { MixedStyleRecord } from '@native-html/render';
import { useWindowDimensions, View } from 'react-native';

import { LongHtmlText } from '@/components/atoms/HtmlText';
import { getTagsStyle, share } from '@/theme';

// Plain records with a lasting identity, as the renderer wants them.
const tagsStyles = getTagsStyle({ fontSize: share(4) });
const hidden = { accessible: false };

interface DocumentTextProps {
  html?: string;
  tagsStyle?: MixedStyleRecord;
  testID?: string;
}

/** The text of a document on a page with the usual margins. */
export function DocumentText({ html = '', tagsStyle = tagsStyles, testID = 'html_content_render' }: DocumentTextProps) {
  const { width } = useWindowDimensions();
  return (
    <View testID={testID}>
      <LongHtmlText
        html={html}
        contentWidth={width - 2 * share(6)}
        // The marks of lists take theirs from here.
        baseStyle={tagsStyle.li}
        tagsStyles={tagsStyle}
        textProps={hidden}
        enableExperimentalMarginCollapsing
      />
    </View>
  );
}
