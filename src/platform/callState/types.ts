export type CallState = 'Incoming' | 'Disconnected' | 'Missed';

export interface Calls {
  /** On Android only with the permission to read the phone's state. Returns what takes the listener away. */
  listen(listener: (state: CallState) => void): () => void;
}
