export interface HardwareBack {
  /** Asks the newest listener first; true means that it used the press. Returns what takes the listener away. */
  listen(handler: () => boolean): () => void;
  /** What happens to a press that no listener used, where the system has no answer of its own. */
  otherwise(handler: () => void): () => void;
}
