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

export async function loadFonts(): Promise<void> {
  const loads = faces.map(({ family, weight, letters }) => {
    const { uri } = Asset.fromModule(appFonts[letters]);
    const face = new FontFace(family, `url(${JSON.stringify(uri)})`, { weight });
    document.fonts.add(face);
    return face.load();
  });
  await Promise.all(loads);
}
