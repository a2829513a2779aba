import { closeApps, closeBrowser } from './openApp';

declare global {
  var hasFailed: boolean;
}

afterEach(() => closeApps(globalThis.hasFailed));
afterAll(closeBrowser);
