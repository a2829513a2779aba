export type Properties = Record<string, unknown>;

/** The service that records what users see and do. */
export interface Recorder {
  event(name: string, properties?: Properties): void;
  startPage(name: string): void;
  setUserVariables(variables: Properties): void;
}
