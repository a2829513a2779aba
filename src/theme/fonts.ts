import { Domine_400Regular } from '@expo-google-fonts/domine/400Regular';
import { Domine_600SemiBold } from '@expo-google-fonts/domine/600SemiBold';
import { Domine_700Bold } from '@expo-google-fonts/domine/700Bold';

/** Headings, titles and text buttons. */
export const DomineRegular = 'Domine-Regular';
export const DomineSemiBold = 'Domine-SemiBold';
export const DomineBold = 'Domine-Bold';
/** Everything else that is read. */
export const SourceSansProRegular = 'SourceSansPro-Regular';
export const SourceSansProSemiBold = 'SourceSansPro-SemiBold';
export const SourceSansProBold = 'SourceSansPro-Bold';
/** The choices of the picture pickers. */
export const SFProDisplayRegular = 'SFProDisplay-Regular';

/** The font files by the names that styles use. */
export const appFonts = {
  [DomineRegular]: Domine_400Regular,
  [DomineSemiBold]: Domine_600SemiBold,
  [DomineBold]: Domine_700Bold,
  // By file: the package's index brings all twelve.
  [SourceSansProRegular]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
  [SourceSansProSemiBold]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf'),
  [SourceSansProBold]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf'),
  // This family may not be given away with an app; a free one takes its name.
  [SFProDisplayRegular]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
} satisfies Record<string, number>;
