/*
 * Turns an article into the name and size shown to a reader, with words translated through the
 * given say function.
 */
import { type Say, writingOf } from '@sandbox/world/languages';

import { ProductsType } from '@/pricing/basket/warehouses';

import { type Article, categories } from './range';
import { kindNames, sentences, unitNames } from './words';

/** Its name is longer than any card. */
const longNamed = 'nuts-honey-180';

export const nameOf = ({ key, brand, kind, flavour }: Article, say: Say) =>
  `${brand} ${say(kindNames[kind])} ${say(flavour)}${key === longNamed ? `, ${say(sentences.longName)}` : ''}`;

/** "40 g", "1.5 L", "8 × 330 ml". */
export function sizeOf({ category, amount, pieces }: Article, say: Say, locale: string): string {
  const count = pieces > 1 ? `${pieces} × ` : '';
  if (categories[category].type === ProductsType.SNACKS) return `${count}${amount} ${say(unitNames.g)}`;
  // The amount is per piece, so four bottles of 1500 ml give "4 × 1.5 L".
  if (amount < 1000) return `${count}${amount} ${say(unitNames.ml)}`;
  // Whole litres have no point to replace: 2000 gives "2".
  const litres = String(amount / 1000).replace('.', writingOf(locale).decimalSign);
  return `${count}${litres} ${say(unitNames.l)}`;
}
