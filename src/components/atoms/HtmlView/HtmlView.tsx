import type { MixedStyleRecord } from '@native-html/render';

import { HtmlText } from '@/components/atoms/HtmlText';

import { text } from './styles';

interface HtmlViewProps {
  /** HTML. */
  value: string;
  /** The look of each tag. */
  stylesheet?: MixedStyleRecord;
}

/** A short HTML text whose tags the caller styles. */
export function HtmlView({ value, stylesheet }: HtmlViewProps) {
  return <HtmlText html={value} baseStyle={text} tagsStyles={stylesheet} />;
}
