import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { writingOf } from '@sandbox/world/languages';
import { neighbourhoods } from '@sandbox/world/stores/neighbourhoods';

import { showPricesWithOutTax } from '@/config/byMarket/marketRules';
import { CountrySiteId, type Market } from '@/config/markets';

import { accountWording } from './accountWording';

type Texts = Readonly<Record<string, string>>;

const read = <Content>(name: string, empty: Content): Content => {
  const file = join(__dirname, `${name}.json`);
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : empty;
};

const known = new Map<string, Texts>();

/** All texts of a language. Variants hold only what they say differently. */
function textsOf(language: string): Texts {
  let texts = known.get(language);
  if (!texts) {
    const { otherwise } = writingOf(language);
    texts = { ...(otherwise && textsOf(otherwise)), ...read<Texts>(language, {}) };
    known.set(language, texts);
  }
  return texts;
}

/** The answer to a request for translations: the texts of one language by their keys. */
export function translationsIn(language: string, market: Market = 'Colombia'): Record<string, Texts> {
  const common = textsOf(language);
  const own = {
    ...common,
    ...accountWording(market, language, common),
    'co.common.helpline.number': neighbourhoods[market].helpline,
    ...(showPricesWithOutTax(CountrySiteId[market]) && {
      'home.price_with_vat_text': common['deposit_proof.all_prices_without_vat'] ?? '',
    }),
  };
  const table = Object.entries(own).map(([key, text]) => [key, { [language]: text }]);
  // Some keys carry a market before them: its own wording wins in the app.
  const ofMarkets = Object.entries(read<Record<string, Texts>>('markets', {})).flatMap(([key, texts]) => {
    const text = texts[language] ?? texts.en;
    return text === undefined ? [] : [[key, { [language]: text }]];
  });
  return Object.fromEntries([...table, ...ofMarkets]);
}
