import { CountrySiteId, getDefaultLanguageCode, type Market } from '@/config/markets';

const languages = ['en', 'es', 'pl', 'pt', 'ro', 'ru', 'th', 'tr', 'zh'] as const;

/** A text of the sandbox in every language that a market speaks, and in Brazil's and Spain's own words where they differ. */
export type Text = Readonly<Record<(typeof languages)[number], string> & OwnWords>;

type OwnWords = { pt_BR?: string; es_ES?: string };

/** A text on one line, for tables: its languages in the order above, separated by "|". */
export function inLanguages(row: string, ownWords: OwnWords = {}): Text {
  const [en, es, pl, pt, ro, ru, th, tr, zh] = row.split('|');
  if (!(en && es && pl && pt && ro && ru && th && tr && zh)) throw new Error(`A language is missing in "${row}".`);
  return { en, es, pl, pt, ro, ru, th, tr, zh, ...ownWords };
}

/** "es_MX" is written in "es". */
const languageOf = (locale: string) => languages.find(language => locale.startsWith(language)) ?? 'en';

export function textIn(market: Market, locale: string, text: Text): string {
  const language = languageOf(locale);
  if (market === 'Spain' && language === 'es') return text.es_ES ?? text.es;
  return (locale === 'pt_BR' && text.pt_BR) || text[language];
}

export const ownLocale = (market: Market) => getDefaultLanguageCode(CountrySiteId[market]) ?? 'es_MX';

function localesOf(market: Market): Set<string> {
  const locales = new Set([ownLocale(market), 'en']);
  return market === 'Spain' || market === 'Argentina' ? locales.add('zh') : locales;
}

export const inOwnLanguage = (market: Market, text: Text) => textIn(market, ownLocale(market), text);

/** Picks one language of a text. */
export type Say = (text: Text) => string;

/** What is put together from texts, under the codes of the market's languages. */
export const written = (market: Market, write: (say: Say, locale: string) => string): Record<string, string> =>
  Object.fromEntries(
    [...localesOf(market)].map(locale => [locale, write(text => textIn(market, locale, text), locale)]),
  );

/** The text under the codes of the market's languages. */
export const byLocale = (market: Market, text: Text) => written(market, say => say(text));
