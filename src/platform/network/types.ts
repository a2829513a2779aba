export interface Network {
  isConnected(): Promise<boolean>;
  /** Hears each change; returns what stops it. */
  listen(listener: (connected: boolean) => void): () => void;
}
