import type { Store } from '@/features/session/types';

/** The colour of each store's circle. Only those without a picture need one, and take them in turn. */
export function circleColoursOf(stores: readonly Store[], colours: readonly string[] = []): (string | undefined)[] {
  let turn = 0;
  return stores.map(({ image }) => (image ? undefined : colours[turn++ % colours.length]));
}
