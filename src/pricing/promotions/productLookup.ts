import type { GiftProduct, Id, ProductAttributes } from '@/pricing/products/types';
import { onceForEach } from '@/utils/onceForEach';

type Key = 'id' | keyof ProductAttributes;

const none: readonly never[] = [];

/**
 * Finds products, or basket lines, by id or attribute. An attribute's index is made when it is first asked for, so
 * hundreds of promotions cost one pass over the list instead of one each.
 */
export class ProductLookup<Entry> {
  private readonly indexes = new Map<Key, Map<unknown, Entry[]>>();

  constructor(
    readonly entries: readonly Entry[],
    private readonly read: (entry: Entry, key: Key) => unknown,
  ) {}

  /** In the order of the list. */
  where(key: Key, value: unknown): readonly Entry[] {
    return this.indexOf(key).get(value) ?? none;
  }

  withId(id: unknown): Entry | undefined {
    return this.where('id', id)[0];
  }

  /** In the order of the list, whatever the order of the ids. */
  withIds(ids: readonly Id[]): readonly Entry[] {
    const index = this.indexOf('id');
    const found = new Set<Entry>();
    for (const id of ids) {
      for (const entry of index.get(id) ?? none) found.add(entry);
    }
    return found.size > 1 ? this.entries.filter(entry => found.has(entry)) : [...found];
  }

  private indexOf(key: Key): Map<unknown, Entry[]> {
    let index = this.indexes.get(key);
    if (!index) {
      index = new Map();
      for (const entry of this.entries) {
        const value = this.read(entry, key);
        const group = index.get(value);
        if (group) group.push(entry);
        else index.set(value, [entry]);
      }
      this.indexes.set(key, index);
    }
    return index;
  }
}

/** The lookup of a catalogue, made once for each list of products. */
export const catalogueLookup = onceForEach(
  (products: readonly GiftProduct[]) => new ProductLookup(products, (product, key) => product[key]),
);
