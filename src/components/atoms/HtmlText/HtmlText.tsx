import { defaultSystemFonts, RenderHTML, type RenderHTMLProps } from '@native-html/render';
import { useMemo } from 'react';
import { type TextProps, useWindowDimensions } from 'react-native';

import { isIPhone } from '@/platform/isIPhone';
import { links } from '@/platform/links';
import { mayOpenFromMarkup } from '@/platform/links/schemes';
import { appFonts, share, wholeLines } from '@/theme';

import { domVisitors } from './allowedMarkup';

const lists = { markerBoxStyle: { paddingRight: share(1) } };

const fontsOfMarkup = [...Object.keys(appFonts), ...defaultSystemFonts];

/** What the renderer takes beside the markup. Objects among it should keep their identity: a new one parses again. */
type RendererProps = Omit<
  RenderHTMLProps,
  'source' | 'contentWidth' | 'domVisitors' | 'ignoredDomTags' | 'renderersProps' | 'defaultTextProps'
>;

export interface HtmlTextProps extends RendererProps {
  html: string;
  /** The window's width unless given. */
  contentWidth?: number;
  /** Called with the address of a tapped link, which the system opens otherwise. */
  onLinkPress?: (address: string) => void;
  /** Of every text that the markup makes. */
  textProps?: Pick<TextProps, 'testID' | 'accessible' | 'accessibilityLabel'>;
}

/** Heights that the markup itself asks for, which are too low or exact for an iPhone. */
const ignoredStyles: RenderHTMLProps['ignoredStyles'] = isIPhone() ? ['lineHeight'] : undefined;

function wholeLinesOf(baseStyle: RendererProps['baseStyle'], tagsStyles: RendererProps['tagsStyles'] = {}) {
  // A tag without a height of its own goes on with that of the tag round it.
  const font = { ...baseStyle, lineHeight: undefined };
  return {
    baseStyle: { ...baseStyle, ...wholeLines(baseStyle) },
    tagsStyles: Object.fromEntries(
      Object.entries(tagsStyles).map(([tag, look]) => [tag, { ...look, ...wholeLines({ ...font, ...look }) }]),
    ),
  };
}

// An address that nothing on the device can open does nothing.
function openAddress(address: string): void {
  if (mayOpenFromMarkup(address)) links.open(address);
}

/** Draws markup from outside. Scripts don't run, and only tags for text and pictures have an effect. */
export function HtmlText({
  html,
  contentWidth,
  onLinkPress = openAddress,
  textProps,
  systemFonts = fontsOfMarkup,
  baseStyle,
  tagsStyles,
  ...others
}: HtmlTextProps) {
  const { width } = useWindowDimensions();
  const source = useMemo(() => ({ html }), [html]);
  const renderersProps = useMemo(
    () => ({ a: { onPress: (_event: unknown, address: string) => onLinkPress(address) }, ul: lists, ol: lists }),
    [onLinkPress],
  );
  const looks = useMemo(() => wholeLinesOf(baseStyle, tagsStyles), [baseStyle, tagsStyles]);
  const { testID, accessible, accessibilityLabel } = textProps ?? {};
  const defaultTextProps = useMemo(
    () => ({ testID, accessible, accessibilityLabel, allowFontScaling: false }),
    [testID, accessible, accessibilityLabel],
  );

  return (
    <RenderHTML
      {...others}
      {...looks}
      source={source}
      contentWidth={contentWidth ?? width}
      systemFonts={systemFonts}
      ignoredStyles={ignoredStyles}
      domVisitors={domVisitors}
      renderersProps={renderersProps}
      defaultTextProps={defaultTextProps}
    />
  );
}
