import { cbc } from '@noble/ciphers/aes.js';
import { bytesToUtf8, concatBytes, utf8ToBytes } from '@noble/ciphers/utils.js';
import { md5 } from '@noble/hashes/legacy.js';
import { getRandomBytes } from 'expo-crypto';

import { useEnv } from '@/config/build';

// AES-256-CBC in OpenSSL's salted format, as Base64: "Salted__", eight bytes of salt, the cipher text.

function cipherFor(salt: Uint8Array) {
  const phrase = useEnv().APP_RUNTIME_PASS_PHRASE;
  if (!phrase) throw new Error('This build has no pass phrase.');
  const after = (previous: Uint8Array) => md5(concatBytes(previous, utf8ToBytes(phrase), salt));
  const first = after(new Uint8Array());
  const second = after(first);
  return cbc(concatBytes(first, second), after(second));
}

/** Nothing when that fails. */
export function encryptWriteback(record: object): string | undefined {
  try {
    const salt = getRandomBytes(8);
    const bytes = concatBytes(
      utf8ToBytes('Salted__'),
      salt,
      cipherFor(salt).encrypt(utf8ToBytes(JSON.stringify(record))),
    );
    return btoa(Array.from(bytes, byte => String.fromCharCode(byte)).join(''));
  } catch {
    return undefined;
  }
}

/** Nothing for a text that was not written under this pass phrase. */
export function decryptWriteback(text: string): unknown {
  try {
    const bytes = Uint8Array.from(atob(text), character => character.charCodeAt(0));
    return JSON.parse(bytesToUtf8(cipherFor(bytes.slice(8, 16)).decrypt(bytes.slice(16))));
  } catch {
    return undefined;
  }
}
