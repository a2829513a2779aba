export interface Device {
  /** Names this installation; the same at every start. */
  id(): Promise<string>;
}
