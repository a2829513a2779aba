const texts = new Map<string, string>();

const storage = {
  multiGet: async (keys: string[]) => keys.map(key => [key, texts.get(key) ?? null]),
  getAllKeys: async () => [...texts.keys()],
  setItem: async (key: string, value: string) => void texts.set(key, value),
  removeItem: async (key: string) => void texts.delete(key),
  clear: async () => texts.clear(),
};

declare global {
  var deviceStorage: typeof storage | undefined;
}

// Global, because `jest.resetModules()` stands for a restart of the app, and the device keeps its texts.
globalThis.deviceStorage ??= storage;

export default globalThis.deviceStorage;
