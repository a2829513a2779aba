import { createContext, type ReactNode, useContext } from 'react';
import {
  Text as PlatformText,
  type TextProps as PlatformTextProps,
  type StyleProp,
  type TextStyle,
} from 'react-native';

import { RichText, type RichTextProps } from '@/components/atoms/RichText';
import type { Recorded } from '@/components/atoms/recorded';
import { wholeLines } from '@/theme';

import { styles } from './styles';

interface PlainTextProps extends Omit<PlatformTextProps, 'allowFontScaling' | 'maxFontSizeMultiplier'>, Recorded {
  isHtml?: false;
  /** Stands in place of the children. */
  value?: string | number | null;
  children?: ReactNode;
  /** Drawn as a link. */
  isLink?: boolean;
}

interface HtmlTextProps extends Omit<RichTextProps, 'value'> {
  isHtml: true;
  value?: string | null;
  children?: string | null;
  /** Another name of `onPress`. */
  onLinkPress?: (address: string) => void;
}

/** A run within another text takes that text's look. */
const InsideText = createContext(false);

function PlainText({ isHtml: _, value, children, isLink = false, style, ...others }: PlainTextProps) {
  const isRun = useContext(InsideText);
  const content = value ?? children;
  const look: StyleProp<TextStyle> = [!isRun && styles.text, isLink && styles.link, style];
  return (
    <PlatformText {...others} allowFontScaling={false} style={[look, wholeLines(look)]}>
      {typeof content === 'object' ? <InsideText value={true}>{content}</InsideText> : content}
    </PlatformText>
  );
}

function HtmlText({ isHtml: _, value, children, onPress, onLinkPress, ...others }: HtmlTextProps) {
  return <RichText {...others} value={value ?? children ?? ''} onPress={onPress ?? onLinkPress} />;
}

/** Every text of the app. HTML brings its renderer only when there is some to draw. */
export function Text(props: PlainTextProps | HtmlTextProps) {
  return props.isHtml ? <HtmlText {...props} /> : <PlainText {...props} />;
}
