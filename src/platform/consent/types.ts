/** The vendor's window in which users say what may be recorded about them. */
export interface ConsentManager {
  /** What the user agreed to, by purpose; nothing before they were asked. */
  getConsentData(): Promise<Readonly<Record<string, unknown>> | null>;
  /** Opens the window with the wording of a market's domain, where the build has one. The other calls fail without it. */
  openCM(domain: string): void;
  /** Hears when the user has answered. */
  listen(listener: () => void): () => void;
}
