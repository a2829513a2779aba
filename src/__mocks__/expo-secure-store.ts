declare global {
  var deviceSecrets: Map<string, string> | undefined;
}

// Global, because `jest.resetModules()` stands for a restart of the app, and the device keeps its secrets.
globalThis.deviceSecrets ??= new Map();
const secrets = globalThis.deviceSecrets;

/** A constant of iPhones. */
export const AFTER_FIRST_UNLOCK = 0;
export const getItemAsync = async (key: string) => secrets.get(key) ?? null;
export const setItemAsync = async (key: string, value: string) => void secrets.set(key, value);
export const deleteItemAsync = async (key: string) => void secrets.delete(key);
