import { Domine_400Regular } from '@expo-google-fonts/domine/400Regular';
import { Domine_600SemiBold } from '@expo-google-fonts/domine/600SemiBold';
import { Domine_700Bold } from '@expo-google-fonts/domine/700Bold';
import { Lora_400Regular } from '@expo-google-fonts/lora/400Regular';
import { Lora_600SemiBold } from '@expo-google-fonts/lora/600SemiBold';
import { Lora_700Bold } from '@expo-google-fonts/lora/700Bold';

import { useEnv } from '@/config/build';
import { headingFontOf, marketOf } from '@/config/markets';

// Where a font comes by file, its package's index would bring all of its faces.
const headingFonts = {
  Domine: { regular: Domine_400Regular, semiBold: Domine_600SemiBold, bold: Domine_700Bold },
  Lora: { regular: Lora_400Regular, semiBold: Lora_600SemiBold, bold: Lora_700Bold },
  Trirong: {
    regular: require('@expo-google-fonts/trirong/Trirong_400Regular.ttf'),
    semiBold: require('@expo-google-fonts/trirong/Trirong_600SemiBold.ttf'),
    bold: require('@expo-google-fonts/trirong/Trirong_700Bold.ttf'),
  },
};
export const headingFont = headingFontOf(marketOf(useEnv().API_SITE_ID));

// The names are those in the files themselves: by these alone an iPhone finds a font's bolder letters.

/** Headings, titles and text buttons. */
export const DomineRegular = `${headingFont}-Regular`;
export const DomineSemiBold = `${headingFont}-SemiBold`;
export const DomineBold = `${headingFont}-Bold`;
/** Everything else that is read. */
export const SourceSansProRegular = 'SourceSansPro-Regular';
export const SourceSansProSemiBold = 'SourceSansPro-SemiBold';
export const SourceSansProBold = 'SourceSansPro-Bold';
/** The choices of the picture pickers. Their own font may not be given away with an app: a free one takes its place. */
export const SFProDisplayRegular = SourceSansProRegular;

export const fontFiles = {
  headings: headingFonts[headingFont],
  text: {
    regular: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
    semiBold: require('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf'),
    bold: require('@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf'),
  },
};

/** The font files by the names that styles use. */
export const appFonts: Readonly<Record<string, number>> = {
  [DomineRegular]: fontFiles.headings.regular,
  [DomineSemiBold]: fontFiles.headings.semiBold,
  [DomineBold]: fontFiles.headings.bold,
  [SourceSansProRegular]: fontFiles.text.regular,
  [SourceSansProSemiBold]: fontFiles.text.semiBold,
  [SourceSansProBold]: fontFiles.text.bold,
};
