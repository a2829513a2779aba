import { CountrySiteId, getDefaultLanguageCode, type Market } from '@/config/markets';

const languages = ['en', 'es', 'pl', 'pt', 'ro', 'ru', 'th', 'tr', 'zh'] as const;

/** A text of the sandbox in every language that a market speaks, and in Brazil's own words where they differ. */
export type Text = Readonly<Record<(typeof languages)[number], string> & { pt_BR?: string }>;

/** "es_MX" is written in "es". */
const languageOf = (locale: string) => languages.find(language => locale.startsWith(language)) ?? 'en';

const textIn = (locale: string, text: Text) => (locale === 'pt_BR' && text.pt_BR) || text[languageOf(locale)];

const ownLocale = (market: Market) => getDefaultLanguageCode(CountrySiteId[market]) ?? 'es_MX';

function localesOf(market: Market): Set<string> {
  const locales = new Set([ownLocale(market), 'en']);
  return market === 'Spain' || market === 'Argentina' ? locales.add('zh') : locales;
}

export const inOwnLanguage = (market: Market, text: Text) => textIn(ownLocale(market), text);

/** The text under the codes of the market's languages. */
export const byLocale = (market: Market, text: Text): Record<string, string> =>
  Object.fromEntries([...localesOf(market)].map(locale => [locale, textIn(locale, text)]));
