/*
 * Registers the app's fonts with the browser, one `FontFace` for each pair of family and weight
 * range, and waits until all have loaded. Several faces share a family name, and the browser picks
 * among them by weight.
 */
import { Asset } from 'expo-asset';

import {
  DomineBold,
  DomineRegular,
  DomineSemiBold,
  fontFiles,
  SourceSansProBold,
  SourceSansProRegular,
  SourceSansProSemiBold,
} from './fonts';

const { headings, text } = fontFiles;

/** Which letters a family takes for a weight. Where it has none, a browser thickens its normal ones. */
const faces = [
  { family: SourceSansProRegular, weight: '400', letters: text.regular },
  { family: SourceSansProRegular, weight: '600', letters: text.semiBold },
  { family: SourceSansProRegular, weight: '700 900', letters: text.bold },
  { family: SourceSansProSemiBold, weight: '400 900', letters: text.semiBold },
  { family: SourceSansProBold, weight: '400 900', letters: text.bold },
  { family: DomineRegular, weight: '400', letters: headings.regular },
  { family: DomineRegular, weight: '600', letters: headings.semiBold },
  { family: DomineRegular, weight: '700 900', letters: headings.bold },
  { family: DomineSemiBold, weight: '400 900', letters: headings.semiBold },
  { family: DomineBold, weight: '400 900', letters: headings.bold },
];

export async function loadFonts(): Promise<void> {
  // Adding a face does not fetch it, so `load` is called on each. All are started before the first
  // is awaited, and they load side by side.
  const loads = faces.map(({ family, weight, letters }) => {
    const face = new FontFace(family, `url(${JSON.stringify(Asset.fromModule(letters).uri)})`, { weight });
    document.fonts.add(face);
    return face.load();
  });
  // One font that fails to load rejects the whole promise.
  await Promise.all(loads);
}
