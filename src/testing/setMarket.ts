/*
 * Swaps the global build settings for fixed test values plus the site id of the market asked for.
 * Code that reads them when it is called sees the new market from then on.
 */
import type { BuildSettings } from '@/config/build';
import { CountrySiteId, type Market } from '@/config/markets';

/**
 * The type leaves out `API_SITE_ID`, because that one is worked out from the market on each call.
 */
const settings: Omit<BuildSettings, 'API_SITE_ID'> = {
  API_URL: 'https://main.test/v1/',
  API_KEY: 'main-key',
  ENVIRONMENT: 'development',
  APPD_KEY: 'monitoring-key',
  APPD_URL: 'https://monitoring.test/',
  VERSION_NAME: '1.0.0',
  AIRSHIP_APP_KEY: 'push-key',
  AIRSHIP_SECRET_KEY: 'push-secret',
  APP_RUNTIME_KEY: 'writeback-key',
  APP_RUNTIME_ENV: 'qa',
  APP_RUNTIME_VERSION: '1',
  APP_RUNTIME_HOST_LATAM: 'https://latam.test',
  APP_RUNTIME_HOST_EUROPE: 'https://europe.test',
  APP_RUNTIME_HOST_APAC: 'https://apac.test',
  APP_RUNTIME_HOST_KVD: 'https://kvd.test',
  APP_RUNTIME_PASS_PHRASE: 'fourteen-chars',
  API_URL_V2: 'https://main.test/v2/',
  API_URL_BFF: 'https://bff.test/',
  GROWTH_BOOK_HOST: 'https://experiments.test/',
  GROWTH_BOOK_CLIENT_KEY: 'experiments-key',
  QPX_HOST: 'https://payments.test/',
  CUSTOMER_SUPPORT_APPLICATION_ID: 'support-app',
  CUSTOMER_SUPPORT_URL: 'https://support.test/',
  CUSTOMER_SERVICE_DEFAULT_PAGE_SIZE: '10',
  VIDEO_HOST_URL: 'https://videos.test',
  VIDEO_PLAYER_SCRIPT_URL: 'https://videos.test/player.js',
};

/** Makes this test run as the build of a market. What a module worked out while it loaded stays as it was. */
export function setMarket(market: Market, changes: Partial<BuildSettings> = {}): void {
  // A whole new object each time, so changes from an earlier call do not linger. `changes` comes
  // last and can replace even the site id.
  globalThis.buildSettings = { ...settings, API_SITE_ID: String(CountrySiteId[market]), ...changes };
}
