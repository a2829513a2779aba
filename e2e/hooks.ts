import { closeApps, closeBrowser } from './openApp';

declare global {
  var hasFailed: boolean;
  /** Which one the browser acts as; an Android without it. */
  var phone: string | undefined;
}

afterEach(() => closeApps(globalThis.hasFailed));
afterAll(closeBrowser);
