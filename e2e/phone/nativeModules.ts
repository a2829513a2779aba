// Packages whose work is done by native code, beside those in `src/__mocks__`. Nothing of the app's own is faked.
// The recorder is not among them: the walks run as a build without it.

jest.mock('react-native-permissions', () => require('react-native-permissions/mock'));
// The package stays real but for the first measures, which are fixed here. They leave 844 - 24 -
// 48 = 772 points of height between the insets.
jest.mock('react-native-safe-area-context', () => {
  const context = jest.requireActual('react-native-safe-area-context');
  const frame = { x: 0, y: 0, width: 390, height: 844 };
  return { ...context, initialWindowMetrics: { frame, insets: { top: 24, right: 0, bottom: 48, left: 0 } } };
});
// An import of it works, but a call of one of its functions would throw.
jest.mock('react-native-blob-util', () => ({}));
jest.mock('expo-in-app-updates', () => ({ checkForUpdate: async () => ({ updateAvailable: false }) }));
jest.mock('expo-application', () => ({ getAndroidId: () => 'android-id' }));

// Node's crypto does the work, so digests are real and random values differ from run to run. It is
// required inside the factory because Jest lifts `jest.mock` above the imports.
jest.mock('expo-crypto', () => {
  const crypto: typeof import('node:crypto') = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    CryptoEncoding: { BASE64: 'base64', HEX: 'hex' },
    randomUUID: () => crypto.randomUUID(),
    getRandomBytes: (count: number) => new Uint8Array(crypto.randomBytes(count)),
    // Fills the array it is given and returns that same array.
    getRandomValues: (values: Uint8Array) => crypto.randomFillSync(values),
    // The algorithm goes straight to `createHash`, so the value in the enum above has to be a name
    // that Node knows. The digest is hex unless the options say otherwise.
    digestStringAsync: async (algorithm: string, text: string, options?: { encoding: 'base64' | 'hex' }) =>
      crypto
        .createHash(algorithm)
        .update(text)
        .digest(options?.encoding ?? 'hex'),
  };
});

// With `__esModule` a default import gets `default` below and not the whole object.
jest.mock('@ua/react-native-airship', () => ({
  __esModule: true,
  EventType: { NotificationResponse: 'response' },
  iOS: { ForegroundPresentationOption: {} },
  default: {
    takeOff: async () => true,
    push: { enableUserNotifications: async () => true, clearNotifications() {} },
    channel: { getChannelId: async () => 'channel' },
    contact: { identify: async () => {}, reset: async () => {} },
    // The listener is dropped, so no event reaches the app this way. The caller still gets
    // something to remove.
    addListener: () => ({ remove() {} }),
  },
}));
