import { type ByMarket, type BySiteId, CountrySiteId, marketOf, type SiteId } from '@/config/markets';

/** Lengths by site id. A market without an entry has no such rule. */
type Lengths = Readonly<Record<number, number | undefined>>;

export const PhoneNumberLengths: Lengths = {
  [CountrySiteId.Colombia]: 10,
  [CountrySiteId.Brazil]: 11,
  [CountrySiteId.Spain]: 9,
  [CountrySiteId.Turkey]: 10,
  [CountrySiteId.Poland]: 9,
  [CountrySiteId.Russia]: 10,
  [CountrySiteId.Romania]: 10,
  [CountrySiteId.Portugal]: 9,
  [CountrySiteId.Mexico]: 10,
  [CountrySiteId.MexicoWholesaler]: 10,
  [CountrySiteId.Thailand]: 10,
  [CountrySiteId.DominicanRepublic]: 10,
  [CountrySiteId.Chile]: 9,
  [CountrySiteId.NewZealand]: undefined,
  [CountrySiteId.Argentina]: undefined,
} satisfies BySiteId<number | undefined>;

export const VatNumberLengths: Lengths = {
  [CountrySiteId.Spain]: 9,
  [CountrySiteId.Turkey]: 11,
  [CountrySiteId.Russia]: 12,
  [CountrySiteId.Portugal]: 9,
  [CountrySiteId.Thailand]: 10,
  [CountrySiteId.Poland]: 10,
  [CountrySiteId.Argentina]: 14,
};

export const VatMinNumberLengths: Lengths = {
  [CountrySiteId.Turkey]: 10,
  [CountrySiteId.Russia]: 10,
  [CountrySiteId.Portugal]: 9,
  [CountrySiteId.Thailand]: 10,
  [CountrySiteId.Poland]: 10,
  [CountrySiteId.Argentina]: 7,
};

export const InvoiceNumberLength: Lengths = { [CountrySiteId.Thailand]: 12 };

export const SocialIdLength: Lengths = { [CountrySiteId.Turkey]: 11 };

const longestId = 50;

/** The length of a tax or personal id; nothing where any length will do. */
export function getTaxIdLength(siteId: number): number | undefined {
  switch (siteId) {
    case CountrySiteId.Brazil:
      return 14;
    case CountrySiteId.Argentina:
      return 13;
    case CountrySiteId.Poland:
    case CountrySiteId.Thailand:
      return 10;
    case CountrySiteId.Portugal:
      return 9;
    case CountrySiteId.DominicanRepublic:
      return undefined;
    default:
      return longestId;
  }
}

/** Where tax numbers are known by their letters and digits alone, whatever signs they are printed with. */
const hasPlainTaxId: ByMarket<boolean> = {
  Colombia: false,
  Brazil: true,
  Spain: true,
  Turkey: true,
  Russia: true,
  Portugal: true,
  NewZealand: false,
  DominicanRepublic: true,
  Romania: false,
  Mexico: false,
  MexicoWholesaler: false,
  Thailand: true,
  Poland: true,
  Chile: false,
  Argentina: false,
};

/** "12.345.678/0001-90" as "12345678000190". */
export const withoutSigns = (number: string) => number.replace(/[./\p{Pd}]/gu, '');

/** A typed tax number as the market's back end knows it. */
export function cleanTaxId(siteId: SiteId): (typed: string) => string {
  const market = marketOf(siteId);
  return market && hasPlainTaxId[market] ? withoutSigns : typed => typed;
}

/** The length of a customer number. */
export function getSapNumberLength(siteId: number): number {
  switch (siteId) {
    case CountrySiteId.Poland:
    case CountrySiteId.Argentina:
    case CountrySiteId.DominicanRepublic:
      return 10;
    default:
      return longestId;
  }
}

export const keyboardTypeForCountry = (alphanumeric: boolean) => (alphanumeric ? 'default' : 'numeric');

export const getPhoneNumberKeyboardType = (siteId: number) =>
  siteId === CountrySiteId.Argentina ? 'phone-pad' : 'numeric';

/** Argentina's numbers may start with a plus sign, and only their start is checked. */
export const getPhoneNumberPattern = (siteId: number) =>
  siteId === CountrySiteId.Argentina ? /^(\+|\d)[0-9]/ : /^[0-9]+$/;

export const validPhoneNumberErr = {
  numberNotStartWith9Err: 'numberNotStartWith9Err',
  numberLenghtIsNot10Err: 'numberLenghtIsNot10Err',
} as const;

/** The error holds the name of each broken rule, one after the other; an empty field breaks none. */
export function isPhoneNumberStartWith9andLength10(value: string | null | undefined): { error?: string } {
  if (!value) return {};
  const error =
    (/^9\d*$/.test(value) ? '' : validPhoneNumberErr.numberNotStartWith9Err) +
    (/^\d{10}$/.test(value) ? '' : validPhoneNumberErr.numberLenghtIsNot10Err);
  return error ? { error } : {};
}

const storesFoundBy: ByMarket<'mobile' | 'taxId'> = {
  Colombia: 'taxId',
  Brazil: 'taxId',
  Spain: 'mobile',
  Turkey: 'mobile',
  Russia: 'mobile',
  Portugal: 'mobile',
  NewZealand: 'taxId',
  DominicanRepublic: 'taxId',
  Romania: 'mobile',
  Mexico: 'taxId',
  MexicoWholesaler: 'taxId',
  Thailand: 'mobile',
  Poland: 'mobile',
  Chile: 'mobile',
  Argentina: 'mobile',
};

/** What the registration finds a user's stores by. */
export function multiStoreIdentification(siteId: SiteId): 'mobile' | 'taxId' {
  const market = marketOf(siteId);
  return market ? storesFoundBy[market] : 'taxId';
}
