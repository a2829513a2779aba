import { closeApps, closeBrowser } from './openApp';

declare global {
  var hasFailed: boolean;
}

// Popups come when their answers do, which a busy machine shifts. The test command names whatever needed a second try.
jest.retryTimes(1, { logErrorsBeforeRetry: true });

afterEach(() => closeApps(globalThis.hasFailed));
afterAll(closeBrowser);
