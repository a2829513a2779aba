import { useDeferredValue } from 'react';

import { HtmlText, type HtmlTextProps } from './HtmlText';

/** For markup that takes a slow phone long to draw: what is round it comes first, and takes presses meanwhile. */
export function LongHtmlText(props: HtmlTextProps) {
  return <HtmlText {...props} html={useDeferredValue(props.html, '')} />;
}
