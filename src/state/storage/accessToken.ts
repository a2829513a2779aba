import { useSyncExternalStore } from 'react';

import { type Found, secrets } from '@/platform/secrets';

let token: string | null = null;
/** Once this run has set or removed the token, what an earlier run stored no longer counts. */
let decided = false;
const listeners = new Set<() => void>();

function become(next: string | null): void {
  token = next;
  for (const listener of listeners) listener();
}

/** The one owner of the access token: in memory for every call, encrypted on the device for the next start. */
export const accessToken = {
  /** Null without one. */
  get: () => token,

  /** Resolves when the device has it, or could not keep it: then the token lasts for this run. */
  async set(next: string): Promise<void> {
    decided = true;
    become(next);
    await secrets.write('accessToken', next).catch(() => {});
  },

  /** For the next start only: what runs goes on with it. */
  async forget(): Promise<void> {
    await secrets.remove('accessToken').catch(() => {});
  },

  async remove(): Promise<void> {
    decided = true;
    become(null);
    await accessToken.forget();
  },

  /** Takes over the token of the last run. Resolves whether there is one now. */
  async load(): Promise<Found['kind']> {
    const stored = await secrets.read('accessToken');
    if (decided) return token === null ? 'absent' : 'found';
    if (stored.kind === 'found') become(stored.value);
    return stored.kind;
  },

  subscribe(listener: () => void): () => void {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
};

export const useAccessToken = () => useSyncExternalStore(accessToken.subscribe, accessToken.get);
