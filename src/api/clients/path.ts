type Spliced = string | number | null | readonly (string | number)[];

function encoded(value: Spliced): string {
  if (typeof value === 'object' && value !== null) return value.map(encoded).join(',');
  return encodeURIComponent(String(value)).replaceAll('%40', '@');
}

/**
 * A path or query whose spliced values cannot change what is asked for.
 * "@" stays as it is, so mail addresses arrive as ever, and so do the commas of a list.
 */
export const path = (texts: TemplateStringsArray, ...values: Spliced[]): string =>
  String.raw({ raw: texts }, ...values.map(encoded));
