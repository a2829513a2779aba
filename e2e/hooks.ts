import { closeApps, closeBrowser } from './openApp';

afterEach(closeApps);
afterAll(closeBrowser);
