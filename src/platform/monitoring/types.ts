/** The agent that measures how the app performs. */
export interface Monitoring {
  /** Before it, the agent drops what it is told. */
  start(appKey: string, collectorUrl: string): void;
  startTimer(name: string): void;
  stopTimer(name: string): void;
  startSessionFrame(name: string): void;
  setUserData(key: string, value: string): void;
  setUserDataBoolean(key: string, value: boolean): void;
  setUserDataDate(key: string, value: Date): void;
  setUserDataDouble(key: string, value: number): void;
  setUserDataInteger(key: string, value: number): void;
}
