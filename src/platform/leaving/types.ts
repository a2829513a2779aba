export interface Leaving {
  /**
   * Calls the listener when the user turns away from the app: the last moment to write something down. Returns what
   * stops it.
   */
  listen(listener: () => void): () => void;
}
