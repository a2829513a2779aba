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

/** Headings have no Cyrillic letters of their own. Phones take the system's, which look like these. */
const cyrillicLetters = new Map<number, number>([
  [appFonts[DomineRegular], appFonts[SourceSansProRegular]],
  [appFonts[DomineSemiBold], appFonts[SourceSansProSemiBold]],
  [appFonts[DomineBold], appFonts[SourceSansProBold]],
]);

const faceOf = (family: string, file: number, descriptors: FontFaceDescriptors) =>
  new FontFace(family, `url(${JSON.stringify(Asset.fromModule(file).uri)})`, descriptors);

/** All side by side: nothing is drawn before they are there. */
export async function loadFonts(): Promise<void> {
  const looks = [
    ...Object.entries(appFonts).map(([family, file]) => ({ family, file, weight: 'normal' })),
    ...boldLetters.map(({ family, weight, letters }) => ({ family, file: appFonts[letters], weight })),
  ];
  const faces = looks.map(({ family, file, weight }) => faceOf(family, file, { weight }));
  for (const face of faces) document.fonts.add(face);
  for (const { family, file, weight } of looks) {
    const letters = cyrillicLetters.get(file);
    // A browser opens it only for a text that needs it.
    if (letters) document.fonts.add(faceOf(family, letters, { weight, unicodeRange: 'U+0400-052F' }));
  }
  await Promise.all(faces.map(face => face.load()));
}
