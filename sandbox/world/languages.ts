import { type ByMarket, DefaultLanguage, type Market } from '@/config/markets';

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

/** The codes under which the markets ask for their texts. */
type Locale = NonNullable<(typeof DefaultLanguage)[Market]> | 'en' | 'zh';

interface Writing {
  language: (typeof languages)[number];
  /** The translations that count where it has none of its own. */
  otherwise: Locale | undefined;
  decimalSign: '.' | ',';
}

const writings: Readonly<Record<Locale, Writing>> = {
  en: { language: 'en', otherwise: undefined, decimalSign: '.' },
  es: { language: 'es', otherwise: 'en', decimalSign: ',' },
  es_AR: { language: 'es', otherwise: 'es', decimalSign: ',' },
  es_CL: { language: 'es', otherwise: 'es', decimalSign: ',' },
  es_DO: { language: 'es', otherwise: 'es', decimalSign: '.' },
  es_MX: { language: 'es', otherwise: 'es', decimalSign: '.' },
  pl_PL: { language: 'pl', otherwise: 'en', decimalSign: ',' },
  pt: { language: 'pt', otherwise: 'pt_BR', decimalSign: ',' },
  pt_BR: { language: 'pt', otherwise: 'en', decimalSign: ',' },
  ro: { language: 'ro', otherwise: 'en', decimalSign: ',' },
  ru: { language: 'ru', otherwise: 'en', decimalSign: ',' },
  th_TH: { language: 'th', otherwise: 'en', decimalSign: '.' },
  tr: { language: 'tr', otherwise: 'en', decimalSign: ',' },
  zh: { language: 'zh', otherwise: 'en', decimalSign: '.' },
};

const byCode: ReadonlyMap<string, Writing> = new Map(Object.entries(writings));

const unknown: Writing = { ...writings.en, otherwise: 'en' };

export const writingOf = (locale: string): Writing => byCode.get(locale) ?? unknown;

export function textIn(market: Market, locale: string, text: Text): string {
  const { language } = writingOf(locale);
  if (market === 'Spain' && language === 'es') return text.es_ES ?? text.es;
  return (locale === 'pt_BR' && text.pt_BR) || text[language];
}

const ownLocales: ByMarket<Locale> = { ...DefaultLanguage, MexicoWholesaler: 'es_MX' };

export const ownLocale = (market: Market) => ownLocales[market];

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
