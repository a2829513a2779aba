/** The markets by name; every build is made for one of them. */
export const CountrySiteId = {
  Colombia: 7,
  Brazil: 11,
  Spain: 13,
  Turkey: 14,
  Russia: 15,
  Portugal: 16,
  NewZealand: 17,
  DominicanRepublic: 20,
  Romania: 18,
  Mexico: 21,
  MexicoWholesaler: 26,
  Thailand: 24,
  Poland: 25,
  Chile: 22,
  Argentina: 28,
} as const;

export type Market = keyof typeof CountrySiteId;

/**
 * A row for every market. What differs by market goes into such a table, with a written `undefined` where a market has
 * nothing, so that the compiler names the table to whoever adds a market.
 */
export type ByMarket<Row> = Readonly<Record<Market, Row>>;

/** The same by site id. */
export type BySiteId<Row> = Readonly<Record<(typeof CountrySiteId)[Market], Row>>;

/** A site id travels as a number or as decimal text (the build setting is text). */
export type SiteId = number | string | null | undefined;

export const markets = Object.keys(CountrySiteId).filter((name): name is Market => name in CountrySiteId);

const marketNames = new Map<number, Market>(markets.map(name => [CountrySiteId[name], name]));

export function siteNumber(siteId: SiteId): number {
  return siteId === '' || siteId == null ? Number.NaN : Number(siteId);
}

export function marketOf(siteId: SiteId): Market | undefined {
  return marketNames.get(siteNumber(siteId));
}

/** The market's name in the remote configuration. */
export const CountryIdentifier = {
  Colombia: 'Columbia',
  Columbia: 'Columbia',
  Brazil: 'Brazil',
  Spain: 'Spain',
  Turkey: 'Turkey',
  Russia: 'Russia',
  Portugal: 'Portugal',
  NewZealand: 'NewZealand',
  DominicanRepublic: 'DominicanRepublic',
  Romania: 'Romania',
  Mexico: 'Mexico',
  MexicoWholesaler: 'Mexico',
  Thailand: 'Thailand',
  Poland: 'Poland',
  Chile: 'Chile',
  Argentina: 'Argentina',
} as const satisfies ByMarket<string> & { Columbia: string };

export type CountryName = (typeof CountryIdentifier)[Market];

export const DefaultLanguage = {
  English: 'en',
  Colombia: 'es',
  Columbia: 'es',
  Brazil: 'pt_BR',
  Spain: 'es',
  Turkey: 'tr',
  Russia: 'ru',
  Portugal: 'pt',
  NewZealand: 'en',
  DominicanRepublic: 'es_DO',
  Romania: 'ro',
  Mexico: 'es_MX',
  MexicoWholesaler: undefined,
  Thailand: 'th_TH',
  Poland: 'pl_PL',
  Chile: 'es_CL',
  Argentina: 'es_AR',
} as const satisfies ByMarket<string | undefined> & { Columbia: string; English: string };

const AirshipSiteIdIdentifier: ByMarket<'us' | 'eu' | undefined> & { Columbia: 'us' } = {
  Colombia: 'us',
  Columbia: 'us',
  Brazil: 'us',
  Spain: 'eu',
  Turkey: 'eu',
  Russia: 'eu',
  Portugal: 'eu',
  NewZealand: 'eu',
  DominicanRepublic: 'us',
  Romania: 'eu',
  Mexico: 'us',
  MexicoWholesaler: undefined,
  Thailand: 'eu',
  Poland: 'eu',
  Chile: 'us',
  Argentina: undefined,
};

/** The app's display name where a market has its own. */
export const CountryAppName = {
  Turkey: 'Morvelik',
  Spain: 'Brivanta',
  Russia: 'Sentrova',
  Portugal: 'Calvioro',
  Romania: 'Halvestra',
  Thailand: 'Pradelune',
  Poland: 'Tarnix',
} as const;

/** Domine has neither Cyrillic nor Thai letters: another serif takes its place there, so that no heading mixes two. */
export const headingFontOf = (market?: Market) =>
  market === 'Russia' ? 'Lora' : market === 'Thailand' ? 'Trirong' : 'Domine';

export const CountryIdentifierForTransferPoint: Readonly<Record<number, string>> = {
  [CountrySiteId.Colombia]: 'columbia',
  [CountrySiteId.Brazil]: 'brazil',
  [CountrySiteId.Spain]: 'spain',
  [CountrySiteId.DominicanRepublic]: 'dominicanrepublic',
  [CountrySiteId.Turkey]: 'turkey',
  [CountrySiteId.NewZealand]: 'newzealand',
  [CountrySiteId.Russia]: 'russia',
  [CountrySiteId.Portugal]: 'portugal',
  [CountrySiteId.Romania]: 'romania',
  [CountrySiteId.Mexico]: 'mexico',
  [CountrySiteId.MexicoWholesaler]: 'mexico',
  [CountrySiteId.Thailand]: 'thailand',
  [CountrySiteId.Chile]: 'chile',
  [CountrySiteId.Poland]: 'poland',
  [CountrySiteId.Argentina]: 'argentina',
} satisfies BySiteId<string>;

/** Country codes of the payment gateway and the write-back service. */
export const CountryCode = {
  Columbia: 'CO',
  Brazil: 'BR',
  DominicanRepublic: 'DO',
  Turkey: 'TR',
  Spain: 'SP',
  NewZealand: 'NZ',
  RUSSIA: 'RU',
  Romania: 'RO',
  Mexico: 'MX',
  Portugal: 'PT',
  Chile: 'CL',
} as const;

/** Markets that the suggested-order service knows by a name of its own. */
export const SOCountryIdentifier = {
  Colombia: 'Colombia',
  DominicanRepublic: 'Dominican Republic',
  NewZealand: 'New Zealand',
} as const;

const translationPrefix: ByMarket<string | undefined> = {
  Colombia: undefined,
  Brazil: undefined,
  DominicanRepublic: 'DO',
  Turkey: 'TR',
  Spain: 'ES',
  NewZealand: 'NZ',
  Russia: 'RU',
  Portugal: 'PT',
  Romania: 'RO',
  Mexico: 'MX',
  MexicoWholesaler: undefined,
  Thailand: 'TH',
  Poland: 'PL',
  Chile: 'CL',
  Argentina: 'AR',
};

/** The entry of the site's market, Colombia's for an unknown site. */
function entryOf<Row>(table: ByMarket<Row> & { Columbia: Row }, siteId: SiteId): Row {
  const market = marketOf(siteId);
  return market ? table[market] : table.Columbia;
}

export const getCountryIdentifier = (siteId: SiteId) => entryOf<CountryName>(CountryIdentifier, siteId);

export const getDefaultLanguageCode = (siteId: SiteId) => entryOf<string | undefined>(DefaultLanguage, siteId);

export const getAirshipSiteID = (siteId: SiteId) => entryOf(AirshipSiteIdIdentifier, siteId);

/** The market's translation prefix. Spain's texts carry none, although the table names one. */
export function getCountryPrefix(siteId: SiteId): string | undefined {
  const market = marketOf(siteId);
  return market && market !== 'Spain' ? translationPrefix[market] : undefined;
}

export function getTranslationKey(siteId: SiteId, key: string): string {
  const prefix = getCountryPrefix(siteId);
  return prefix ? `${prefix}.${key}` : key;
}
