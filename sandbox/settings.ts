/*
 * Produces the configuration with which an app build reaches the sandbox instead of real back
 * ends. All service addresses grow from one base of origin and market, so a single server can tell
 * the markets apart by the first part of the path.
 */
import type { BuildSettings } from '@/config/build';
import { CountrySiteId, type Market } from '@/config/markets';

/** The settings of a market's build that talks to this sandbox. Every address carries the market. */
export function settingsFor(market: Market, origin: string): BuildSettings {
  // For Poland the main API's path becomes "/Poland/main/".
  const base = `${origin}/${market}`;
  // Some addresses end in a slash and others don't; adding or dropping one changes the paths that
  // result when an endpoint's name is appended.
  return {
    API_URL: `${base}/main/`,
    API_URL_V2: `${base}/main-v2/`,
    API_URL_BFF: `${base}/bff/`,
    API_KEY: 'sandbox-key',
    API_SITE_ID: String(CountrySiteId[market]),
    ENVIRONMENT: 'development',
    APPD_KEY: '',
    APPD_URL: '',
    VERSION_NAME: '1.0.0',
    AIRSHIP_APP_KEY: 'sandbox-push',
    AIRSHIP_SECRET_KEY: 'sandbox-push-secret',
    APP_RUNTIME_KEY: 'sandbox-writeback',
    APP_RUNTIME_ENV: 'qa',
    APP_RUNTIME_VERSION: '1.0',
    APP_RUNTIME_HOST_LATAM: `${base}/write-back/latam`,
    APP_RUNTIME_HOST_EUROPE: `${base}/write-back/europe`,
    APP_RUNTIME_HOST_APAC: `${base}/write-back/apac`,
    APP_RUNTIME_HOST_KVD: '',
    APP_RUNTIME_PASS_PHRASE: 'sandbox-phrase',
    GROWTH_BOOK_HOST: `${base}/experiments/`,
    GROWTH_BOOK_CLIENT_KEY: 'sandbox-experiments',
    QPX_HOST: `${base}/payments/`,
    CUSTOMER_SUPPORT_URL: `${base}/support`,
    CUSTOMER_SUPPORT_APPLICATION_ID: 'quorva/',
    CUSTOMER_SERVICE_DEFAULT_PAGE_SIZE: '10',
    VIDEO_HOST_URL: `${base}/media/host`,
    VIDEO_PLAYER_SCRIPT_URL: `${base}/media/host/player.js`,
  };
}
