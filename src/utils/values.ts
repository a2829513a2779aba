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

/** The absolute value; a missing value or a text that is no number stays as it is. */
export function removeNegativeSign<Value extends number | string | null | undefined>(value: Value): number | Value {
  return Math.abs(Number(value)) || value;
}
