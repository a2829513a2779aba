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
} as const satisfies Record<Market | 'Columbia', string>;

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
  Thailand: 'th_TH',
  Poland: 'pl_PL',
  Chile: 'es_CL',
  Argentina: 'es_AR',
} as const;

const AirshipSiteIdIdentifier = {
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
  Thailand: 'eu',
  Poland: 'eu',
  Chile: 'us',
} as const;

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
  market === 'Russia' ? 'lora' : market === 'Thailand' ? 'trirong' : 'domine';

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
};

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

const translationPrefix: { readonly [name in Market]?: string } = {
  DominicanRepublic: 'DO',
  Turkey: 'TR',
  Spain: 'ES',
  NewZealand: 'NZ',
  Russia: 'RU',
  Portugal: 'PT',
  Romania: 'RO',
  Mexico: 'MX',
  Thailand: 'TH',
  Poland: 'PL',
  Chile: 'CL',
  Argentina: 'AR',
};

/** The entry of the site's market, nothing when the table lacks it, Colombia's for an unknown site. */
function entryOf<T>(table: { Columbia: T } & { [name in Market]?: T }, siteId: SiteId): T | undefined {
  const market = marketOf(siteId);
  return market ? table[market] : table.Columbia;
}

type Identifier = (typeof CountryIdentifier)[keyof typeof CountryIdentifier];

export const getCountryIdentifier = (siteId: SiteId) =>
  entryOf<Identifier>(CountryIdentifier, siteId) ?? CountryIdentifier.Columbia;

export const getDefaultLanguageCode = (siteId: SiteId) => entryOf<string>(DefaultLanguage, siteId);

export const getAirshipSiteID = (siteId: SiteId) => entryOf<'us' | 'eu'>(AirshipSiteIdIdentifier, siteId);

/** The market's translation prefix. Spain's texts carry none, although the table names one. */
export function getCountryPrefix(siteId: SiteId): string | undefined {
  const market = marketOf(siteId);
  return market && market !== 'Spain' ? translationPrefix[market] : undefined;
}

export function getTranslationKey(siteId: SiteId, key: string): string {
  const prefix = getCountryPrefix(siteId);
  return prefix ? `${prefix}.${key}` : key;
}
