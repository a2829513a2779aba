import { color, SourceSansProRegular, share } from '@/theme';

/** A plain record: the HTML renderer reads no style sheets. */
export const richText = {
  textAlign: 'center',
  color: color._WHITE,
  fontFamily: SourceSansProRegular,
  fontSize: share(4),
  lineHeight: share(5),
} as const;
