/** Addresses that the system opens: pages, numbers to dial, mails, other apps. */
export interface Links {
  /** Rejects when the system can't tell. */
  canOpen(address: string): Promise<boolean>;
  /** Resolves whether it opened. */
  open(address: string): Promise<boolean>;
  /** Opens the app's own page in the system settings. */
  openSettings(): Promise<boolean>;
}
