export interface Network {
  isConnected(): Promise<boolean>;
  /** Of this device in its network. */
  address(): Promise<string>;
  /** Hears when the connection is gone, and when it is back; returns what stops it. */
  listen(listener: (connected: boolean) => void): () => void;
}
