import { closeApps, closeBrowser } from './openApp';

// Popups come when their answers do, which a busy machine shifts. The test command names whatever needed a second try.
jest.retryTimes(1, { logErrorsBeforeRetry: true });

afterEach(closeApps);
afterAll(closeBrowser);
