import { Asset } from 'expo-asset';

import {
  appFonts,
  DomineBold,
  DomineRegular,
  DomineSemiBold,
  SourceSansProBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
} from './fonts';

/** Which letters a family takes for a weight. Where it has none, a browser thickens its normal ones. */
const boldLetters = [
  { family: SourceSansProRegular, weight: '600', letters: SourceSansProSemiBold },
  { family: SourceSansProRegular, weight: '700 900', letters: SourceSansProBold },
  { family: SourceSansProSemiBold, weight: '600 900', letters: SourceSansProSemiBold },
  { family: SourceSansProBold, weight: '600 900', letters: SourceSansProBold },
  { family: DomineRegular, weight: '600', letters: DomineSemiBold },
  { family: DomineRegular, weight: '700 900', letters: DomineBold },
  { family: DomineSemiBold, weight: '600 900', letters: DomineSemiBold },
  { family: DomineBold, weight: '600 900', letters: DomineBold },
] as const;

const faceOf = (family: string, file: number, weight = 'normal') =>
  new FontFace(family, `url(${JSON.stringify(Asset.fromModule(file).uri)})`, { weight });

/** All side by side: nothing is drawn before they are there. */
export async function loadFonts(): Promise<void> {
  const faces = [
    ...Object.entries(appFonts).map(([family, file]) => faceOf(family, file)),
    ...boldLetters.map(({ family, weight, letters }) => faceOf(family, appFonts[letters], weight)),
  ];
  for (const face of faces) document.fonts.add(face);
  await Promise.all(faces.map(face => face.load()));
}
