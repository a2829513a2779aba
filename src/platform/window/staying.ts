/**
 * Why the user stays: an answer is awaited, or the news of one stands. A new way begins only from news that was seen, and
 * from an order, whose news finds the user anywhere.
 */
interface Reason {
  isUnheard: boolean;
}

const reasons = new Set<Reason>();
const waiting: (() => void)[] = [];
/** They lie over the page to which a way on has led. */
const interruptions = new Set<() => unknown>();

/** The news is asked for a little after its answer. */
const moment = 300;

/** Returns what ends the reason. */
export function addReasonToStay(isUnheard: boolean): () => void {
  const reason = { isUnheard };
  reasons.add(reason);
  return () =>
    setTimeout(() => {
      reasons.delete(reason);
      if (reasons.size > 0) return;
      const ways = [...waiting, ...interruptions];
      forgetWaysOn();
      for (const go of ways) go();
    }, moment);
}

/** While something is on its way for the user, or its end stands unread, the screens are not to begin anew by themselves. */
export const hasReasonToStay = (): boolean => reasons.size > 0;

/**
 * For a way on that begins outside the page, with a link or a message: it can take the page away, and with it what tells
 * the user how something has ended. So it waits until that was told.
 */
export function leadOn(go: () => void): void {
  if (waiting.length > 0 || [...reasons].some(({ isUnheard }) => isUnheard)) waiting.push(go);
  else go();
}

/**
 * The same for what nobody has tapped: news that stands is also read to its end. Returns what `go` does where it need
 * not wait.
 */
export function interrupt<Way>(go: () => Way): Way | undefined {
  if (!hasReasonToStay()) return go();
  interruptions.add(go);
  return undefined;
}

/** All screens go, and what would have led on from there, or the user has chosen another way on from the news. */
export function forgetWaysOn(): void {
  waiting.length = 0;
  interruptions.clear();
}
