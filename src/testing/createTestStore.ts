import { withSoundContent } from '@/state/global/contentEntries';
import type { GlobalState, SentContent } from '@/state/global/types';
import { createAppStore } from '@/state/store';
import type { RootState } from '@/state/types';

/** Entries of the content as a back end sends them: what a test leaves out is filled in as in the app. */
interface SentLists {
  contentData: readonly SentContent[];
  contentDataWithToken: readonly SentContent[];
  htmlContentData: readonly SentContent[];
  promotionsContent: { data?: readonly SentContent[] };
}

type Changes = { [Slice in Exclude<keyof RootState, 'global'>]?: Partial<RootState[Slice]> } & {
  global?: Partial<Omit<GlobalState, keyof SentLists> & SentLists>;
};

/** The app's state store, with nothing kept on the device. What `changes` lacks has its initial value. */
export function createTestStore(changes: Changes = {}) {
  const initial = createAppStore().getState();
  const changed = new Map<string, object>(Object.entries(changes));
  const slices = Object.entries(initial).map(([name, slice]) => [name, { ...slice, ...changed.get(name) }] as const);
  const state: RootState = { ...initial, ...Object.fromEntries(slices) };
  return createAppStore({ ...state, global: withSoundContent(state.global) });
}
