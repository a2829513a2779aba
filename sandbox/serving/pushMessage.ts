/** What the push service hands to the app. */
export interface PushMessage {
  title: string;
  alert: string;
  extras: Record<string, string>;
}
