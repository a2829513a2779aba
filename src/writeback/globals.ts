/** The caller's settings, for as long as the process lives. */
interface Globals {
  authToken: string | null;
  xapiKey: string;
  sector: string;
  market: string;
  env: string;
  /** Names another app than this one. */
  appName?: string;
}

const globals: Globals = { authToken: '', xapiKey: '', sector: '', market: '', env: '' };

export const getGlobal = <Key extends keyof Globals>(key: Key) => globals[key];

export function setGlobal(changes: Partial<Globals>): void {
  Object.assign(globals, changes);
}
