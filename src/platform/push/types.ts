export interface PushMessage {
  title?: string | null;
  alert?: string | null;
  /** What the sender added, by key. */
  extras?: Readonly<Record<string, unknown>> | null;
}

export interface PushSettings {
  key: string;
  secret: string;
  /** Where the service keeps the market's data; it has a place of its own without one. */
  region?: 'us' | 'eu';
}

/** The service that sends messages to phones. */
export interface Push {
  /** Before it, the other operations fail. */
  start(settings: PushSettings): Promise<void>;
  /** Lets the service show messages, which may ask the user, and resolves what it calls this phone: '' without a name. */
  channelId(): Promise<string>;
  /** Who gets the messages on this phone, null for no one. */
  setUser(name: string | null): Promise<void>;
  /** Takes the messages that the phone has shown so far out of its list. */
  clearMessages(): Promise<void>;
  /** Hears the messages that the user taps, the one that started the app included. */
  listen(listener: (message: PushMessage) => void): () => void;
}
