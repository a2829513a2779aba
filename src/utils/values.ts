export type ValueOf<T> = T[keyof T];

/** The same keys, each with its changed value. */
export function mapValues<Key extends string, Value, Changed>(
  record: Readonly<Record<Key, Value>>,
  change: (value: Value) => Changed,
): Record<Key, Changed> {
  const entries = Object.entries<Value>(record).map(([key, value]) => [key, change(value)]);
  // The keys are those of the record, which the type of fromEntries cannot say.
  return Object.fromEntries(entries) as Record<Key, Changed>;
}

/** One function that applies the given ones from left to right; steps that are left out are skipped. */
export function pipe<Value, Result>(
  first: (value: Value) => Result,
  ...rest: readonly (((result: Result) => Result) | false | null | undefined)[]
): (value: Value) => Result {
  return value => rest.reduce((result, step) => (step ? step(result) : result), first(value));
}

/** Takes a formatted amount's decimal separator and cents away. */
export const stripCentsFromDollarAmount = (amount: string) => amount.slice(0, -3);

/** Puts a space after the currency sign, the amount's first character. */
export const putSpaceAfterDollar = (amount: string) => `$ ${amount.slice(1)}`;

/** The absolute value; a missing value or a text that is no number stays as it is. */
export function removeNegativeSign<Value extends number | string | null | undefined>(value: Value): number | Value {
  return Math.abs(Number(value)) || value;
}
