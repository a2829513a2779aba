import { createStore, del, delMany, get, set, type UseStore, update } from 'idb-keyval';

import { useEnv } from '@/config/build';
import { createQueue } from '@/platform/createQueue';

import { foundBy } from './foundBy';
import { type Secrets, secretNames } from './types';

interface Encrypted {
  iv: Uint8Array<ArrayBuffer>;
  data: ArrayBuffer;
}

const keyName = 'key';

let opened: UseStore | undefined;

/** One browser stands for a phone of each market. */
function database(): UseStore {
  opened ??= createStore(`secrets.${useEnv().API_SITE_ID}`, 'values');
  return opened;
}

/** The browser keeps the key and encrypts with it, but hands its bytes to nobody. */
async function encryptionKey(): Promise<CryptoKey> {
  const kept = await get<CryptoKey>(keyName, database());
  if (kept) return kept;
  let key = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
  // Another tab may have been quicker: its key stays.
  await update<CryptoKey>(
    keyName,
    other => {
      key = other ?? key;
      return key;
    },
    database(),
  );
  return key;
}

async function encrypt(value: string): Promise<Encrypted> {
  const iv = crypto.getRandomValues(new Uint8Array(12));
  const text = new TextEncoder().encode(value);
  return { iv, data: await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await encryptionKey(), text) };
}

async function decrypt({ iv, data }: Encrypted): Promise<string> {
  const text = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await encryptionKey(), data);
  return new TextDecoder().decode(text);
}

// Encrypting takes a moment: without a queue a removal could overtake the write before it.
const inTurn = createQueue();

export const secrets: Secrets = {
  read: name =>
    foundBy(() =>
      inTurn(async () => {
        const stored = await get<Encrypted>(name, database());
        return stored ? decrypt(stored) : null;
      }),
    ),
  write: (name, value) => inTurn(async () => set(name, await encrypt(value), database())),
  remove: name => inTurn(() => del(name, database())),
  clear: () => inTurn(() => delMany([...secretNames], database())),
};
