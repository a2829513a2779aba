import { Domine_400Regular } from '@expo-google-fonts/domine/400Regular';
import { Domine_600SemiBold } from '@expo-google-fonts/domine/600SemiBold';
import { Domine_700Bold } from '@expo-google-fonts/domine/700Bold';
import { Lora_400Regular } from '@expo-google-fonts/lora/400Regular';
import { Lora_600SemiBold } from '@expo-google-fonts/lora/600SemiBold';
import { Lora_700Bold } from '@expo-google-fonts/lora/700Bold';

import { useEnv } from '@/config/build';
import { headingFontOf, marketOf } from '@/config/markets';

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

// Where a font comes by file, its package's index would bring all of its faces.
const headingFonts = {
  domine: { regular: Domine_400Regular, semiBold: Domine_600SemiBold, bold: Domine_700Bold },
  lora: { regular: Lora_400Regular, semiBold: Lora_600SemiBold, bold: Lora_700Bold },
  trirong: {
    regular: require('@expo-google-fonts/trirong/Trirong_400Regular.ttf'),
    semiBold: require('@expo-google-fonts/trirong/Trirong_600SemiBold.ttf'),
    bold: require('@expo-google-fonts/trirong/Trirong_700Bold.ttf'),
  },
};
const headings = headingFonts[headingFontOf(marketOf(useEnv().API_SITE_ID))];

/** The font files by the names that styles use. */
export const appFonts = {
  [DomineRegular]: headings.regular,
  [DomineSemiBold]: headings.semiBold,
  [DomineBold]: headings.bold,
  [SourceSansProRegular]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
  [SourceSansProSemiBold]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_600SemiBold.ttf'),
  [SourceSansProBold]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_700Bold.ttf'),
  // This family may not be given away with an app; a free one takes its name.
  [SFProDisplayRegular]: require('@expo-google-fonts/source-sans-pro/SourceSansPro_400Regular.ttf'),
} satisfies Record<string, number>;
