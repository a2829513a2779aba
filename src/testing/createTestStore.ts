import { createAppStore } from '@/state/store';
import type { RootState } from '@/state/types';

type Changes = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** The app's state store, with nothing kept on the device. What `changes` lacks has its initial value. */
export function createTestStore(changes: Changes = {}) {
  const initial = createAppStore().getState();
  const changed = new Map<string, object>(Object.entries(changes));
  const slices = Object.entries(initial).map(([name, slice]) => [name, { ...slice, ...changed.get(name) }] as const);
  return createAppStore({ ...initial, ...Object.fromEntries(slices) });
}
