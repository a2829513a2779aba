/*
 * Tests the browser's secrets against a map in place of IndexedDB, while the encryption is real.
 * The map shows what is truly stored, the key included, which a read through `secrets` would not.
 */
import { secrets } from './secrets.web';

type Stored = { data?: ArrayBuffer };

const mockDatabase = new Map<string, Stored>();

jest.mock('idb-keyval', () => ({
  createStore: () => undefined,
  get: async (key: string) => mockDatabase.get(key),
  set: async (key: string, value: Stored) => void mockDatabase.set(key, value),
  update: async (key: string, change: (old?: Stored) => Stored) =>
    void mockDatabase.set(key, change(mockDatabase.get(key))),
  del: async (key: string) => void mockDatabase.delete(key),
}));

test('a secret comes back, and what is stored does not tell it', async () => {
  await secrets.write('rememberMe.password', 'zażółć');
  expect(await secrets.read('rememberMe.password')).toEqual({ kind: 'found', value: 'zażółć' });

  const { data = new ArrayBuffer(0), ...rest } = mockDatabase.get('rememberMe.password') ?? {};
  // Without it, an entry with no data would pass the next check by the empty default.
  expect(data.byteLength).toBeGreaterThan(0);
  expect(Buffer.from(data).includes('zażółć')).toBe(false);
  expect(rest).toEqual({ iv: expect.any(Uint8Array) });
  expect(mockDatabase.get('key')).toMatchObject({ extractable: false });
});

test('a removal is not overtaken by the write before it', async () => {
  // Not awaited on purpose: the removal has to wait for its turn behind a write that is still
  // encrypting.
  secrets.write('accessToken', 'to-ken');
  await secrets.remove('accessToken');
  expect(await secrets.read('accessToken')).toEqual({ kind: 'absent' });
  expect(mockDatabase.has('accessToken')).toBe(false);
});
