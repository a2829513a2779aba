import { nextTask } from './nextTask';

/** Short enough that a tap between two slices is answered at once. */
const sliceMs = 10;

/**
 * Changes a long list in slices, between which the app draws and takes taps. The first one waits too. It gives nothing
 * when a slice falls due that is no longer wanted.
 */
export async function mapInSlices<Item, Changed>(
  list: readonly Item[],
  change: (item: Item) => Changed,
  isWanted: () => boolean,
): Promise<Changed[] | undefined> {
  const changed: Changed[] = [];
  let sliceEnd = 0;
  for (const item of list) {
    if (Date.now() >= sliceEnd) {
      await nextTask();
      if (!isWanted()) return undefined;
      sliceEnd = Date.now() + sliceMs;
    }
    changed.push(change(item));
  }
  return changed;
}
