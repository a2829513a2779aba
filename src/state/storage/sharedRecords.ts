import { isRecord } from '@/utils/isRecord';

/**
 * A basket names each of its products in six places, and a product with its promotions is some 8 kB. So what stands in
 * these fields is written once, on a second line, and the first line holds its place there.
 */
const sharedFields = new Set(['item', 'product', 'requestObject']);
const mark = '#shared';

/** Records of the state never change, so neither does their text. */
const texts = new WeakMap<object, string>();

function textOf(record: object): string {
  const text = texts.get(record) ?? JSON.stringify(record);
  texts.set(record, text);
  return text;
}

/** Plain JSON where the value has none of the fields. */
export function stringifyShared(value: object): string {
  const places = new Map<object, number>();
  const main = JSON.stringify(value, (field, content: unknown) => {
    if (!sharedFields.has(field) || !isRecord(content)) return content;
    const place = places.get(content) ?? places.size;
    places.set(content, place);
    return { [mark]: place };
  });
  return places.size === 0 ? main : `${main}\n[${[...places.keys()].map(textOf).join()}]`;
}

/** Reads that, and plain JSON. Throws for a text that is neither. */
export function parseShared(text: string): unknown {
  const [main = '', table] = text.split('\n');
  if (table === undefined) return JSON.parse(main);
  const records: unknown[] = JSON.parse(table);
  return JSON.parse(main, (field, content: unknown) =>
    sharedFields.has(field) && isRecord(content) ? records[Number(content[mark])] : content,
  );
}
