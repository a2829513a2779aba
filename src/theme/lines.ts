import { type StyleProp, StyleSheet } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';

import { headingFont } from './fonts';

/** How far a font's letters reach up and down, as a part of their size: the "hhea" table in its file says so. */
const reaches: Readonly<Record<string, number>> = {
  [headingFont]: { Domine: 1.14, Lora: 1.28, Trirong: 1.734 }[headingFont],
  SourceSansPro: 1.257,
};
const reachOf = (font: string) => reaches[font.split('-')[0] ?? ''] ?? 0;

/**
 * Phones draw nothing above a text's first line. Where a line is too low for its letters, an iPhone cuts off all that is
 * missing, an Android half of it: there only Thai letters, with their marks over each other, lose something.
 */
const cutsLetters = isIPhone() || headingFont === 'Trirong';

/** An iPhone leaves out a text's last line for want of the least bit of room, which the layout's rounding can take. */
const spare = isIPhone() ? 0.01 : 0;

interface Lines {
  fontFamily?: string;
  fontSize?: number | string;
  lineHeight?: number | string;
}

/** What to change in the look of a text, so that the phone shows each of its lines whole. */
export function wholeLines(look: StyleProp<Lines>): { lineHeight: number } | undefined {
  if (!cutsLetters) return undefined;
  const { fontFamily = '', fontSize, lineHeight } = StyleSheet.flatten(look) ?? {};
  if (typeof lineHeight !== 'number') return undefined;
  const needed = typeof fontSize === 'number' ? fontSize * reachOf(fontFamily) : 0;
  return { lineHeight: Math.max(lineHeight, needed) - spare };
}
