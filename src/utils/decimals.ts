import Decimal from 'decimal.js';

/** An amount as back ends send it. */
export type Amount = number | string | null | undefined;

export const CalculationType = {
  Add: 'Add',
  Subtract: 'Subtract',
  Multiply: 'Multiply',
  Divide: 'Divide',
} as const;

export type CalculationType = (typeof CalculationType)[keyof typeof CalculationType];

/** An exact decimal. Each operation replaces the value, so several calls add up. */
export class DecimalWrapper {
  value: Decimal;

  constructor(value: Decimal.Value) {
    this.value = new Decimal(value);
  }

  add(other: Decimal.Value): number {
    return this.hold(this.value.plus(other));
  }

  subtract(other: Decimal.Value): number {
    return this.hold(this.value.minus(other));
  }

  multiply(other: Decimal.Value): number {
    return this.hold(this.value.times(other));
  }

  divide(other: Decimal.Value): number {
    return this.hold(this.value.dividedBy(other));
  }

  /** Ties go away from zero unless another mode is given. */
  round(places = 0, mode: Decimal.Rounding = Decimal.ROUND_HALF_UP): number {
    return this.hold(this.value.toDecimalPlaces(places, mode));
  }

  /** 1, 0 or -1; not a number when either side is none. */
  compare(other: Decimal.Value): number {
    return this.value.comparedTo(other);
  }

  equals(other: Decimal.Value): boolean {
    return this.value.equals(other);
  }

  greaterThan(other: Decimal.Value): boolean {
    return this.value.greaterThan(other);
  }

  lessThan(other: Decimal.Value): boolean {
    return this.value.lessThan(other);
  }

  toNumber(): number {
    return this.value.toNumber();
  }

  toString(): string {
    return this.value.toString();
  }

  private hold(value: Decimal): number {
    this.value = value;
    return value.toNumber();
  }
}

// Pricing a catalogue takes many thousands of operations, and a decimal object is slow on a phone. An ordinary amount
// is a whole number of tenths, hundredths or smaller parts. Up to 15 digits such a count is exact, as are sums and
// products of counts below 2^53, and one division at the end gives the same nearest number as the decimal object.
const MILLION = 1e6;
const LARGEST_COUNT = 1e15;
/** The last power of ten that a number holds exactly. */
const MOST_PARTS = 1e22;

/** The amount as a count of 1/parts, or not a number where that would not be exact. */
function countOf(amount: number, parts: number): number {
  const count = Math.round(amount * parts);
  return count / parts === amount && Math.abs(count) < LARGEST_COUNT ? count : Number.NaN;
}

/** The fewest parts that count the amount, so that products stay small: 100 for 1.25. Not a number without any. */
function partsOf(amount: number): number {
  for (let parts = 1; parts <= LARGEST_COUNT; parts *= 10) {
    if (Math.round(amount * parts) / parts === amount) return parts;
  }
  return Number.NaN;
}

/** The result where counts are exact, otherwise not a number. */
function calculateByCounts(a: number, b: number, type: CalculationType): number {
  switch (type) {
    case CalculationType.Add:
      return addByCounts(a, b);
    case CalculationType.Subtract:
      return addByCounts(a, -b);
    case CalculationType.Multiply:
      return multiplyByCounts(a, b);
    case CalculationType.Divide:
      return divideByCounts(a, b);
    default:
      return Number.NaN;
  }
}

function addByCounts(a: number, b: number): number {
  if (a === 0 || b === 0) return a + b;
  const parts = Math.max(partsOf(a), partsOf(b));
  return (countOf(a, parts) + countOf(b, parts)) / parts;
}

function multiplyByCounts(a: number, b: number): number {
  if (a === 0 || b === 0) return a * b;
  const partsOfA = partsOf(a);
  const partsOfB = partsOf(b);
  const product = countOf(a, partsOfA) * countOf(b, partsOfB);
  const parts = partsOfA * partsOfB;
  return Number.isSafeInteger(product) && parts <= MOST_PARTS ? product / parts : Number.NaN;
}

/** Only a quotient that comes out even: an endless one is cut to 20 digits first, which can move its last bit. */
function divideByCounts(a: number, b: number): number {
  const parts = Math.max(partsOf(a), partsOf(b));
  const quotient = countOf(a, parts) / countOf(b, parts);
  const partsOfQuotient = partsOf(quotient);
  const product = countOf(quotient, partsOfQuotient) * countOf(b, parts);
  return Number.isSafeInteger(product) && product === countOf(a, parts) * partsOfQuotient ? quotient : Number.NaN;
}

/** One exact operation; 0 when an operand is missing. A text that is no number throws. */
export function handleCalculation(a: Amount, b: Amount, type: CalculationType): number {
  if (a == null || b == null) return 0;
  if (typeof a === 'number' && typeof b === 'number') {
    const result = calculateByCounts(a, b, type);
    if (!Number.isNaN(result)) return result;
  }
  switch (type) {
    case CalculationType.Add:
      return new DecimalWrapper(a).add(b);
    case CalculationType.Subtract:
      return new DecimalWrapper(a).subtract(b);
    case CalculationType.Multiply:
      return new DecimalWrapper(a).multiply(b);
    case CalculationType.Divide:
      return new DecimalWrapper(a).divide(b);
    default:
      return 0;
  }
}

/** The rounded amount where counts are exact, otherwise not a number. */
function roundByCount(amount: number, places: number): number {
  if (!Number.isInteger(places) || places < 0 || places > 6) return Number.NaN;
  const steps = 10 ** places;
  const rounded = Math.round(countOf(Math.abs(amount), MILLION) / (MILLION / steps)) / steps;
  return amount < 0 ? -rounded : rounded;
}

/** Rounds half away from zero, by the digits that a person sees: 1.005 gives 1.01. */
export function convertToFixed(amount: Amount, places: Amount = 0): number {
  const value = Number(amount);
  const rounded = roundByCount(value, Number(places));
  // Adding 0 turns -0 into 0, which would be shown with a minus sign.
  return (Number.isNaN(rounded) ? new DecimalWrapper(value).round(Number(places)) : rounded) + 0;
}

/** The exact sum of one field; entries without it count 0. */
export function GetTotal<Field extends string>(
  list: readonly { readonly [Name in NoInfer<Field>]?: Amount }[] | null | undefined,
  field: Field | null | undefined,
): number {
  if (!list || !field) return 0;
  let total = 0;
  for (const entry of list) {
    const amount = entry[field];
    if (amount) total = handleCalculation(total, amount, CalculationType.Add);
  }
  return total;
}

/** Cuts off what is beyond the places, and writes exactly that many. */
export function floorFigure(amount: Amount, places = 2): string {
  return new DecimalWrapper(Number(amount)).round(places, Decimal.ROUND_DOWN).toFixed(places);
}

/** A fixed discount as an amount and as a percentage of the price; an amount goes before a percentage. */
export function GetPercentAndValue(
  price: Amount,
  percent: Amount,
  amount: Amount,
): { value: number; percent: number | string } {
  const givenAmount = Number(amount ?? 0);
  if (givenAmount > 0) {
    const hundredfold = handleCalculation(givenAmount, 100, CalculationType.Multiply);
    return { value: givenAmount, percent: floorFigure(handleCalculation(hundredfold, price, CalculationType.Divide)) };
  }
  const givenPercent = Number(percent ?? 0);
  if (givenPercent > 0) {
    const share = handleCalculation(givenPercent, 100, CalculationType.Divide);
    return { value: handleCalculation(share, price, CalculationType.Multiply), percent: givenPercent };
  }
  return { value: 10, percent: 10 };
}
