import type { Found } from './types';

/** For a read that gives null where nothing is, and rejects where it fails. */
export async function foundBy(read: () => Promise<string | null>): Promise<Found> {
  try {
    const value = await read();
    return value === null ? { kind: 'absent' } : { kind: 'found', value };
  } catch {
    return { kind: 'unreadable' };
  }
}
