/*
 * Builds the list of languages for a market: English first, then the market's own in the order of
 * the table, each stamped with the market's site id. The entries in the table leave that id out,
 * which lets several markets share one definition.
 */
import { CountrySiteId, type Market } from '@/config/markets';
import type { LanguageEntry } from '@/state/global/types';
import { LanguageSelector as keys } from '@/translations/keys/common';

/**
 * `languagesOf` adds the missing `siteId` to a copy, so the shared objects below stay unchanged.
 */
type Language = Omit<LanguageEntry, 'siteId'>;

const english: Language = {
  language: 'English',
  languageCode: 'en',
  displayName: 'English',
  displaySubName: keys.englishLanguage,
};

/**
 * The names are the same everywhere but the code differs by market, such as `es` for Colombia and
 * `es_MX` for Mexico.
 */
const spanish = (languageCode: string): Language => ({
  language: 'Spanish',
  languageCode,
  displayName: 'Español',
  displaySubName: keys.spanishLanguage,
});

const chinese: Language = {
  language: '中国人',
  languageCode: 'zh',
  displayName: '中国人',
  displaySubName: keys.chineseLanguage,
};

/**
 * The `Record` type makes a new market fail to compile until it has a row here. An empty row is
 * valid: New Zealand gets English alone, while Spain gets `en`, `es` and `zh`.
 */
const own: Record<Market, Language[]> = {
  Colombia: [spanish('es')],
  Mexico: [spanish('es_MX')],
  MexicoWholesaler: [spanish('es_MX')],
  Chile: [spanish('es_CL')],
  Brazil: [
    {
      language: 'Portuguese',
      languageCode: 'pt_BR',
      displayName: 'Português',
      displaySubName: keys.portugueseLanguage,
    },
  ],
  Spain: [spanish('es'), chinese],
  DominicanRepublic: [spanish('es_DO')],
  Russia: [{ language: 'Russia', languageCode: 'ru', displayName: 'Pусский', displaySubName: keys.russiaLanguage }],
  Portugal: [
    { language: 'Portugal', languageCode: 'pt', displayName: 'Português', displaySubName: keys.portugalLanguage },
  ],
  NewZealand: [],
  Turkey: [{ language: 'Turkish', languageCode: 'tr', displayName: 'Türkçe', displaySubName: keys.turkishLanguage }],
  Romania: [{ language: 'Romanian', languageCode: 'ro', displayName: 'Română', displaySubName: keys.romanianLanguage }],
  Thailand: [{ language: 'Thai', languageCode: 'th_TH', displayName: 'ภาษาไทย', displaySubName: keys.thailLanguage }],
  Poland: [{ language: 'Polish', languageCode: 'pl_PL', displayName: 'Polski', displaySubName: keys.polishLanguage }],
  Argentina: [spanish('es_AR'), chinese],
};

/** The languages that a market's users choose from. */
export const languagesOf = (market: Market): LanguageEntry[] =>
  [english, ...own[market]].map(language => ({ ...language, siteId: CountrySiteId[market] }));
