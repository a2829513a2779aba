import { getRandomNumber } from './numbers';

/** Cuts a list into rows; the last one may be shorter. */
export function getPerChunkData<Entry>(list: readonly Entry[] | null | undefined, size = 3): Entry[][] {
  const chunks: Entry[][] = [];
  if (!list || size < 1) return chunks;
  for (let start = 0; start < list.length; start += size) chunks.push(list.slice(start, start + size));
  return chunks;
}

interface Stocked {
  inStock?: boolean | null;
  outStock?: boolean | null;
}

/**
 * A few entries for a carousel, in rows: the first ones in stock, or a random run of those not out of stock.
 * A chunk size of 0 gives them without rows.
 */
export function getChunkData<Entry extends Stocked>(
  list: readonly Entry[] | undefined,
  size: number | undefined,
  inStockOnly: boolean | undefined,
  chunkSize: 0,
): Entry[];
export function getChunkData<Entry extends Stocked>(
  list?: readonly Entry[],
  size?: number,
  inStockOnly?: boolean,
  chunkSize?: number,
): Entry[][];
export function getChunkData<Entry extends Stocked>(
  list: readonly Entry[] = [],
  size = 4,
  inStockOnly = true,
  chunkSize = 2,
): Entry[] | Entry[][] {
  const available = list.filter(entry => (inStockOnly ? entry.inStock === true : entry.outStock !== true));
  const start = inStockOnly || available.length <= size ? 0 : getRandomNumber(available.length - size);
  const entries = available.slice(start, start + size);
  return chunkSize === 0 ? entries : getPerChunkData(entries, chunkSize);
}

/** The first entry whose field is set and equals the value; -1 without one, nothing without a list. */
export function getArrayMatchedIndex<Field extends string>(
  list: readonly { readonly [Name in NoInfer<Field>]?: unknown }[],
  value: unknown,
  field: Field,
): number;
export function getArrayMatchedIndex<Field extends string>(
  list: readonly { readonly [Name in NoInfer<Field>]?: unknown }[] | null | undefined,
  value: unknown,
  field: Field,
): number | undefined;
export function getArrayMatchedIndex<Field extends string>(
  list: readonly { readonly [Name in NoInfer<Field>]?: unknown }[] | null | undefined,
  value: unknown,
  field: Field,
): number | undefined {
  // biome-ignore lint/suspicious/noDoubleEquals: ids come as numbers and as texts, and 7 has to find "7".
  return list?.findIndex(entry => entry[field] && entry[field] == value);
}

/** A deep copy of plain data: dates become texts, functions and missing fields are dropped. */
export function RemoveReference<Value>(value: Value): Value {
  return value === undefined ? value : JSON.parse(JSON.stringify(value));
}

/** A new list by `displayRank`; entries without one come last. */
export function sortByRank<Entry extends { displayRank?: number | null }>(list: readonly Entry[]): Entry[] {
  const rank = (entry: Entry) => entry.displayRank ?? Number.MAX_VALUE;
  return [...list].sort((a, b) => rank(a) - rank(b));
}

/** For answers that hold a list, or a record alone where there is only one. */
export function convertObjectToArray<Entry extends object>(value: Entry | Entry[] | null | undefined | ''): Entry[] {
  if (Array.isArray(value)) return value;
  return value ? [value] : [];
}

/** Groups by the text of the value at the key, which may be a path ("details.size"). */
export function groupByKeyName<Entry>(list: readonly Entry[], key: string): Record<string, Entry[]> {
  const path = key.split('.');
  const groups = new Map<string, Entry[]>();
  for (const entry of list) {
    const name = String(valueAt(entry, path));
    const group = groups.get(name);
    if (group) group.push(entry);
    else groups.set(name, [entry]);
  }
  return Object.fromEntries(groups);
}

function valueAt(entry: unknown, path: readonly string[]): unknown {
  let value = entry;
  for (const name of path) value = value == null ? undefined : Object(value)[name];
  return value;
}
