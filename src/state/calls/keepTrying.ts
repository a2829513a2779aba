/** Milliseconds before each try: the first calls of a phone that wakes up can get lost. */
const pauses = [0, 1000, 3000];

/** Makes up to three tries within seconds, the first at once, until one brings something or no more is wanted. */
export async function keepTrying(attempt: () => Promise<unknown>, isWanted: () => boolean): Promise<void> {
  for (const pause of pauses) {
    if (pause) await new Promise(resolve => setTimeout(resolve, pause));
    if (!isWanted() || (await attempt())) return;
  }
}
