import { Asset } from 'expo-asset';

import {
  appFonts,
  DomineBold,
  DomineRegular,
  DomineSemiBold,
  SFProDisplayRegular,
  SourceSansProBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
} from './fonts';

/** Which letters a family takes for a weight. Where it has none, a browser thickens its normal ones. */
const faces = [
  { family: SourceSansProRegular, weight: '400', letters: SourceSansProRegular },
  { family: SourceSansProRegular, weight: '600', letters: SourceSansProSemiBold },
  { family: SourceSansProRegular, weight: '700 900', letters: SourceSansProBold },
  { family: SourceSansProSemiBold, weight: '400 900', letters: SourceSansProSemiBold },
  { family: SourceSansProBold, weight: '400 900', letters: SourceSansProBold },
  { family: DomineRegular, weight: '400', letters: DomineRegular },
  { family: DomineRegular, weight: '600', letters: DomineSemiBold },
  { family: DomineRegular, weight: '700 900', letters: DomineBold },
  { family: DomineSemiBold, weight: '400 900', letters: DomineSemiBold },
  { family: DomineBold, weight: '400 900', letters: DomineBold },
  { family: SFProDisplayRegular, weight: '400', letters: SFProDisplayRegular },
] as const;

/** Headings have no Cyrillic letters of their own. Phones take the system's, which look like these. */
const cyrillicFaces = [
  { family: DomineRegular, weight: '400', letters: SourceSansProRegular },
  { family: DomineRegular, weight: '600', letters: SourceSansProSemiBold },
  { family: DomineRegular, weight: '700 900', letters: SourceSansProBold },
  { family: DomineSemiBold, weight: '400 900', letters: SourceSansProSemiBold },
  { family: DomineBold, weight: '400 900', letters: SourceSansProBold },
] as const;

function addFace({ family, weight, letters }: (typeof faces | typeof cyrillicFaces)[number], unicodeRange?: string) {
  const { uri } = Asset.fromModule(appFonts[letters]);
  const face = new FontFace(family, `url(${JSON.stringify(uri)})`, { weight, unicodeRange });
  document.fonts.add(face);
  return face;
}

export async function loadFonts(): Promise<void> {
  const loads = faces.map(face => addFace(face).load());
  // A browser opens these only for a text that needs them.
  for (const face of cyrillicFaces) addFace(face, 'U+0400-052F');
  await Promise.all(loads);
}
