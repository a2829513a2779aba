import { type ByMarket, marketOf, type SiteId } from '@/config/markets';
import { type Amount, convertToFixed } from '@/utils/decimals';
import { unbroken } from '@/utils/texts';

/** A text of the remote configuration; `true` while the configuration is missing. */
type RemoteText = string | boolean | null | undefined;

/** How the market writes money, from the remote configuration. */
export interface CurrencySettings {
  /** A locale tag such as "es-ES". */
  currencyType: RemoteText;
  /** Three letters, such as "EUR". */
  currencyCode: RemoteText;
  /** Whether the symbol stands before the number. */
  leading?: boolean;
}

export interface MoneySettings extends CurrencySettings {
  siteId: SiteId;
}

interface FractionDigits {
  min: number;
  max: number;
}

interface NumberStyle extends FractionDigits {
  /** Groups thousands also where the locale leaves four digits in one run. */
  useGrouping?: true;
}

const cents: FractionDigits = { min: 2, max: 2 };
const wholeUnits: FractionDigits = { min: 0, max: 0 };
const centsWhereNeeded: FractionDigits = { min: 0, max: 2 };
const groupedUnits: NumberStyle = { ...wholeUnits, useGrouping: true };

/** The locale and the currency of a market that writes cents; nothing where money has whole units only. */
const moneyWithCents: ByMarket<`${string} ${string}` | undefined> = {
  Colombia: undefined,
  Brazil: 'pt-BR BRL',
  Spain: 'es-ES EUR',
  Turkey: 'tr-TR TRY',
  Russia: 'ru-RU RUB',
  Portugal: 'pt-PT EUR',
  NewZealand: 'en-NZ NZD',
  DominicanRepublic: 'es-DO DOP',
  Romania: undefined,
  Mexico: 'es-MX MXN',
  MexicoWholesaler: 'es-MX MXN',
  Thailand: 'th-TH THB',
  Poland: 'pl-PL PLN',
  Chile: 'es-CL CLP',
  Argentina: 'es-AR ARS',
};

const GetFractionDigits = (locale: RemoteText, currencyCode: RemoteText): FractionDigits =>
  Object.values(moneyWithCents).includes(`${locale} ${currencyCode}`) ? cents : wholeUnits;

/** Locales that leave four digits ungrouped, with the one that groups them as the market does. */
const localeForFourDigits: Readonly<Record<string, string>> = { 'pt-PT': 'fr-FR', 'es-ES': 'de-DE' };

function hasFourDigits(value: Amount): boolean {
  const text = String(value);
  const point = text.indexOf('.');
  return (point < 0 ? text.length : point) === 4;
}

const localeFor = (value: Amount, locale: RemoteText) =>
  (hasFourDigits(value) && typeof locale === 'string' && localeForFourDigits[locale]) || locale;

/** Nothing, which is the device's own locale, while the market's is not known. */
function knownLocale(tag: RemoteText): string | undefined {
  if (typeof tag !== 'string') return undefined;
  try {
    return Intl.getCanonicalLocales(tag)[0];
  } catch {
    return undefined;
  }
}

const isCurrency = (code: RemoteText): code is string => typeof code === 'string' && /^[a-z]{3}$/i.test(code);

type NumberWriter = (value: Amount) => string;

// Making a number format takes far longer than using one, and a catalogue has many thousands of prices.
const numberWriters = new Map<string, NumberWriter>();

function numberWriter(locale: RemoteText, style: NumberStyle, currency?: string): NumberWriter {
  const { min, max, useGrouping } = style;
  const key = `${locale} ${min} ${max} ${useGrouping} ${currency}`;
  let writer = numberWriters.get(key);
  if (!writer) {
    const format = new Intl.NumberFormat(knownLocale(locale), {
      ...(currency && { style: 'currency', currency }),
      minimumFractionDigits: min,
      maximumFractionDigits: max,
      ...(useGrouping && { useGrouping }),
    });
    writer = value => format.format(rounded(Number(value), max));
    numberWriters.set(key, writer);
  }
  return writer;
}

/** An iPhone's own formats round a half to the even digit. What rounds to nothing keeps its sign. */
const rounded = (value: number, places: number) =>
  value < 0 ? -convertToFixed(-value, places) : convertToFixed(value, places);

function getCurrencySymbol(locale: RemoteText, currencyCode: RemoteText): string {
  if (!isCurrency(currencyCode)) return '';
  return numberWriter(locale, wholeUnits, currencyCode)(0).replace(/\d/g, '').trim();
}

/** Puts a space between thousands where the locale leaves the digits in one run. */
const numberWithSpace = (text: string) =>
  /\d{4}/.test(text) ? text.replace(/\d(?=(?:\d{3})+(?!\d))/g, '$&\u00a0') : text;

type MoneyOptions = CurrencySettings & { withZeroDecimal?: boolean };

const moneyWriters = new Map<string, NumberWriter>();

function moneyWriter(options: MoneyOptions): NumberWriter {
  const { currencyType, currencyCode, leading, withZeroDecimal } = options;
  const key = `${currencyType} ${currencyCode} ${leading} ${withZeroDecimal}`;
  let writer = moneyWriters.get(key);
  if (!writer) {
    writer = makeMoneyWriter(options);
    moneyWriters.set(key, writer);
  }
  return writer;
}

function makeMoneyWriter({ currencyType, currencyCode, leading, withZeroDecimal }: MoneyOptions): NumberWriter {
  const marketDigits = knownLocale(currencyType) ? GetFractionDigits(currencyType, currencyCode) : centsWhereNeeded;
  const digits = withZeroDecimal ? wholeUnits : marketDigits;
  const styleOf = (locale: RemoteText) => ({
    number: numberWriter(locale, digits),
    symbol: getCurrencySymbol(locale, currencyCode),
  });
  const usual = styleOf(currencyType);
  const localeOfFour = localeFor(1000, currencyType);
  const forFourDigits = localeOfFour === currencyType ? undefined : styleOf(localeOfFour);

  return value => {
    const { number, symbol } = forFourDigits && hasFourDigits(value) ? forFourDigits : usual;
    const text = numberWithSpace(number(value));
    const isNegative = text.includes('-');
    const sign = isNegative ? '- ' : '';
    const amount = isNegative ? text.slice(1) : text;
    if (!symbol) return unbroken(sign + amount);
    return unbroken(sign + (leading ? `${symbol} ${amount}` : `${amount} ${symbol}`));
  };
}

/**
 * Money as the market writes it: the symbol after the number unless it leads, a minus sign as "- " in front. No line
 * ends inside it.
 */
export const NumberToCurrency = (value: Amount, options: MoneyOptions) => moneyWriter(options)(value);

/** Money in whole units, with the symbol and the sign where the locale puts them. */
function NumberToCurrencyForRewards(value: Amount, currencyType: RemoteText, currencyCode: RemoteText): string {
  const currency = isCurrency(currencyCode) ? currencyCode : undefined;
  return numberWithSpace(numberWriter(localeFor(value, currencyType), wholeUnits, currency)(value));
}

export function FormatPoints(value: Amount, locale: RemoteText): string {
  const text = numberWriter(localeFor(value, locale), groupedUnits)(value);
  return text.startsWith('-') ? `- ${text.slice(1)}` : text;
}

const isNumber = (value: Amount | boolean) => !Number.isNaN(Number(value));

/** Romania writes its currency in lower case. */
const inMarketCase = (text: string, siteId: SiteId) => (marketOf(siteId) === 'Romania' ? text.toLowerCase() : text);

/** The price text of a product; a price of 0 has none. */
export function updateItemCurrency(value: Amount, withZeroDecimal: boolean, settings: MoneySettings): string {
  if (!value || !isNumber(value)) return '';
  return inMarketCase(NumberToCurrency(value, { ...settings, withZeroDecimal }), settings.siteId);
}

/** Some markets send `false` for an amount that they do not have. */
type MoneyValue = Amount | false;

export interface MoneyFormatter {
  currencyFormat(value: MoneyValue, withZeroDecimal?: boolean): string;
  pointFormat(value: Amount): string;
  currencyFormatForRewards(value: Amount): string;
  /** A count or an average, with as many decimals as it has, two at most. */
  decimalFormat(value: Amount): string;
}

/** How a market writes money, points and other figures. A value that is none gives the empty text. */
export function moneyFormatter(settings: MoneySettings): MoneyFormatter {
  const { currencyType, currencyCode, siteId } = settings;
  const write = moneyWriter(settings);
  const writeWhole = moneyWriter({ ...settings, withZeroDecimal: true });
  return {
    currencyFormat(value, withZeroDecimal = false) {
      if ((!value && value !== 0) || !isNumber(value)) return '';
      return inMarketCase(withZeroDecimal ? writeWhole(value) : write(value), siteId);
    },
    // Points are floored, never rounded: a store must not see a point it cannot spend.
    pointFormat(value) {
      return value == null || !isNumber(value) ? '' : unbroken(FormatPoints(Math.floor(Number(value)), currencyType));
    },
    currencyFormatForRewards(value) {
      return isNumber(value) ? inMarketCase(NumberToCurrencyForRewards(value, currencyType, currencyCode), siteId) : '';
    },
    decimalFormat: value =>
      (!value && value !== 0) || !isNumber(value) ? '' : numberWriter(currencyType, centsWhereNeeded)(value),
  };
}

/** Rounds to cents, halves upward, and writes so many decimals. */
export const roundOfNumber = (value: number, places = 2) => (Math.round(value * 100) / 100).toFixed(places);

/** Rounds to millionths, halves upward. */
export const roundOfNumberPrecisely = (value: number) => Math.round(value * 1e6) / 1e6;
