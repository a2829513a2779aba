/** What a page loads only once, so that it may lack what a new message tells of. */
export type NewsSubject = 'promotions' | 'targets';

type Listener = () => void;

const listeners = new Map<Listener, NewsSubject>();

/** A message that the user has opened tells of something new. */
export const news = {
  tell(subject: NewsSubject | undefined): void {
    for (const [listener, awaited] of listeners) if (awaited === subject) listener();
  },

  /** Returns what stops it. */
  listen(subject: NewsSubject, listener: Listener): () => void {
    listeners.set(listener, subject);
    return () => {
      listeners.delete(listener);
    };
  },
};
