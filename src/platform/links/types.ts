/** Addresses that the system opens: pages, numbers to dial, mails, other apps. */
export interface Links {
  /** Resolves whether it opened. A script never does. */
  open(address: string): Promise<boolean>;
  /** Opens the app's own page in the system settings. */
  openSettings(): Promise<boolean>;
  /** The link of ours that started the app, null when it was started without one. */
  startLink(): Promise<string | null>;
  /** Hears the links of ours that arrive while the app runs. */
  listen(listener: (address: string) => void): () => void;
}
