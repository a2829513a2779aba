import { DefaultLanguage, getCountryIdentifier, getDefaultLanguageCode } from './markets';

/** What a market build is given from outside. All values are texts. */
export interface BuildSettings {
  API_URL: string;
  API_KEY: string;
  API_SITE_ID: string;
  ENVIRONMENT: string;
  APPD_KEY: string;
  APPD_URL: string;
  VERSION_NAME: string;
  AIRSHIP_APP_KEY: string;
  AIRSHIP_SECRET_KEY: string;
  APP_RUNTIME_KEY: string;
  APP_RUNTIME_ENV: string;
  APP_RUNTIME_VERSION: string;
  APP_RUNTIME_HOST_LATAM: string;
  APP_RUNTIME_HOST_EUROPE: string;
  APP_RUNTIME_HOST_APAC: string;
  APP_RUNTIME_HOST_KVD: string;
  APP_RUNTIME_PASS_PHRASE: string;
  API_URL_V2: string;
  API_URL_BFF: string;
  GROWTH_BOOK_HOST: string;
  GROWTH_BOOK_CLIENT_KEY: string;
  QPX_HOST: string;
  CUSTOMER_SUPPORT_APPLICATION_ID: string;
  CUSTOMER_SUPPORT_URL: string;
  CUSTOMER_SERVICE_DEFAULT_PAGE_SIZE: string;
  VIDEO_HOST_URL: string;
  VIDEO_PLAYER_SCRIPT_URL: string;
}

export interface Env extends BuildSettings {
  API_DEFAULT_LANGUAGE_CODE: string;
  COUNTRY_IDENTIFIER: ReturnType<typeof getCountryIdentifier>;
}

declare global {
  /** Set by the page that serves the browser build, so that one bundle runs as any market. */
  var buildSettings: BuildSettings | undefined;
}

// A phone build has its settings written in: each name must stand here in full for the bundler to find it.
const writtenIn: BuildSettings = {
  API_URL: process.env.EXPO_PUBLIC_API_URL ?? '',
  API_KEY: process.env.EXPO_PUBLIC_API_KEY ?? '',
  API_SITE_ID: process.env.EXPO_PUBLIC_API_SITE_ID ?? '',
  ENVIRONMENT: process.env.EXPO_PUBLIC_ENVIRONMENT ?? '',
  APPD_KEY: process.env.EXPO_PUBLIC_APPD_KEY ?? '',
  APPD_URL: process.env.EXPO_PUBLIC_APPD_URL ?? '',
  VERSION_NAME: process.env.EXPO_PUBLIC_VERSION_NAME ?? '',
  AIRSHIP_APP_KEY: process.env.EXPO_PUBLIC_AIRSHIP_APP_KEY ?? '',
  AIRSHIP_SECRET_KEY: process.env.EXPO_PUBLIC_AIRSHIP_SECRET_KEY ?? '',
  APP_RUNTIME_KEY: process.env.EXPO_PUBLIC_APP_RUNTIME_KEY ?? '',
  APP_RUNTIME_ENV: process.env.EXPO_PUBLIC_APP_RUNTIME_ENV ?? '',
  APP_RUNTIME_VERSION: process.env.EXPO_PUBLIC_APP_RUNTIME_VERSION ?? '',
  APP_RUNTIME_HOST_LATAM: process.env.EXPO_PUBLIC_APP_RUNTIME_HOST_LATAM ?? '',
  APP_RUNTIME_HOST_EUROPE: process.env.EXPO_PUBLIC_APP_RUNTIME_HOST_EUROPE ?? '',
  APP_RUNTIME_HOST_APAC: process.env.EXPO_PUBLIC_APP_RUNTIME_HOST_APAC ?? '',
  APP_RUNTIME_HOST_KVD: process.env.EXPO_PUBLIC_APP_RUNTIME_HOST_KVD ?? '',
  APP_RUNTIME_PASS_PHRASE: process.env.EXPO_PUBLIC_APP_RUNTIME_PASS_PHRASE ?? '',
  API_URL_V2: process.env.EXPO_PUBLIC_API_URL_V2 ?? '',
  API_URL_BFF: process.env.EXPO_PUBLIC_API_URL_BFF ?? '',
  GROWTH_BOOK_HOST: process.env.EXPO_PUBLIC_GROWTH_BOOK_HOST ?? '',
  GROWTH_BOOK_CLIENT_KEY: process.env.EXPO_PUBLIC_GROWTH_BOOK_CLIENT_KEY ?? '',
  QPX_HOST: process.env.EXPO_PUBLIC_QPX_HOST ?? '',
  CUSTOMER_SUPPORT_APPLICATION_ID: process.env.EXPO_PUBLIC_CUSTOMER_SUPPORT_APPLICATION_ID ?? '',
  CUSTOMER_SUPPORT_URL: process.env.EXPO_PUBLIC_CUSTOMER_SUPPORT_URL ?? '',
  CUSTOMER_SERVICE_DEFAULT_PAGE_SIZE: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_DEFAULT_PAGE_SIZE ?? '',
  VIDEO_HOST_URL: process.env.EXPO_PUBLIC_VIDEO_HOST_URL ?? '',
  VIDEO_PLAYER_SCRIPT_URL: process.env.EXPO_PUBLIC_VIDEO_PLAYER_SCRIPT_URL ?? '',
};

let made: { from: BuildSettings; env: Env } | undefined;

/** The settings of this build; the same record on every call. */
export function useEnv(): Env {
  const from = globalThis.buildSettings ?? writtenIn;
  if (made?.from !== from) {
    made = {
      from,
      env: {
        ...from,
        // The Mexican wholesaler has no default of its own and starts in Mexico's language.
        API_DEFAULT_LANGUAGE_CODE: getDefaultLanguageCode(from.API_SITE_ID) ?? DefaultLanguage.Mexico,
        COUNTRY_IDENTIFIER: getCountryIdentifier(from.API_SITE_ID),
      },
    };
  }
  return made.env;
}
