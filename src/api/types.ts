/** What one call knows of its surroundings. Each dispatch builds its own, so a loader may change it freely. */
export interface RequestConfig {
  /** Base address of this call. */
  API_URL: string;
  API_KEY: string;
  API_SITE_ID: string;
  API_DEFAULT_LANGUAGE_CODE: string;
  PLATFORM: string;
  API_URL_V1: string;
  API_URL_V2: string;
  API_URL_BFF: string;
  GROWTH_BOOK_HOST: string;
  GROWTH_BOOK_CLIENT_KEY: string;
  QPX_HOST: string;
  CUSTOMER_SUPPORT_APPLICATION_ID: string;
  CUSTOMER_SUPPORT_URL: string;
  /** Address of the suggested-order service; false while no flag names one. */
  KVD_API_URL: string | false;
  isProductBff?: boolean;
  /** Null without a stored token, '' when the call goes without one. */
  TOKEN: string | null;
  locale?: string;
  /** The current store, '' without one. */
  STOREID: string;
  /** For whom the call went out, whatever is changed above on its way: `isStillWanted` reads it. */
  readonly sentFor: { readonly signIn: number; readonly storeId: string };
  /** Milliseconds; a minute without it. */
  timeout?: number;
  /** Nobody's doing has led to this call, but a timer or the return to the app: see `unasked`. */
  isUnasked?: boolean;
  /** At most one of these chooses the authorisation headers. */
  'bff-call'?: boolean;
  'products-b2b-bff'?: boolean;
  'bff-with-accessToken'?: boolean;
  'country-name'?: string;
}

/** An answer of a back end that its caller has to look at: success is status 200 alone. */
export interface ApiResponse<T = unknown> {
  status: number;
  data: T;
  headers: Record<string, string>;
  /** The request as it was sent, with its full address. */
  request: { url: string; method: string; isUnasked?: boolean };
  message?: string;
}

/** What a call resolves to: an answer, or '' for a success other than 200. */
export type ApiOutcome<T> = ApiResponse<T> | '';
