import { font, SourceSansProRegular, theme } from '@/theme';

/** A plain record: the HTML renderer reads no style sheets. */
export const text = {
  fontFamily: SourceSansProRegular,
  fontSize: font.PRIMARY_TEXT,
  color: theme.PRIMARY_TEXT_COLOR,
} as const;
