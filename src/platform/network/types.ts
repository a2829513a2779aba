export interface Network {
  isConnected(): Promise<boolean>;
  /** Of this device in its network. */
  address(): Promise<string>;
  /** Hears each change; returns what stops it. */
  listen(listener: (connected: boolean) => void): () => void;
}
