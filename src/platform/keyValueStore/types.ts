export type Entry = readonly [key: string, value: string];

/** Texts that stay on the device, readable by anyone who has it: nothing secret belongs here. Writes take effect in the order of their calls. */
export interface KeyValueStore {
  /** In the order of the keys, null where nothing is stored. */
  getMany(keys: readonly string[]): Promise<(string | null)[]>;
  getAllKeys(): Promise<string[]>;
  set(key: string, value: string): Promise<void>;
  setMany(entries: readonly Entry[]): Promise<void>;
  remove(key: string): Promise<void>;
  clear(): Promise<void>;
}
