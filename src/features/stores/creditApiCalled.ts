import type { RootState } from '@/state/types';

type State = Pick<RootState, 'order'>;

let resets: number | undefined;

/**
 * Whether a change of store has loaded the new store's credit, and no sign-in has emptied the record since. Of several
 * stores only the first one's credit is loaded by the screens that show it.
 */
export const creditApiCalled = {
  get: ({ order }: State): boolean => resets === order.resets,
  set({ order }: State): void {
    resets = order.resets;
  },
};
