/*
 * Loads the suggested order of the store in the request's config and puts it into the state. The
 * load builds one query and either sends it to the service at once or first asks the cache for the
 * answer by the query's digest. Only a 404 from the cache leads on to the service. Answers from
 * both sources go through takeLines, which records success or failure, and each source checks
 * after its wait that the result is still wanted. An unwanted one is dropped without another
 * dispatch.
 */
import { API } from '@/api/callParams';
import { type Outcome, outcome } from '@/api/outcome';
import { ProductAPI } from '@/api/services/catalogue';
import { type GraphQLPayload, SuggestedOrderAPI } from '@/api/services/SuggestedOrderAPI';
import type { RequestConfig } from '@/api/types';
import { responseStatus } from '@/config/codes/responseStatus';
import { APITimeoutTime } from '@/config/environment';
import { getCountryIdentifier, type Market, marketOf, type SiteId, SOCountryIdentifier } from '@/config/markets';
import { suggestedOrderFailed, suggestedOrderLoaded, suggestedOrderRequested } from '@/features/catalogue/actions';
import { sampleSuggestedOrder } from '@/features/catalogue/samples';
import { suggestedOrderShape } from '@/features/catalogue/shapes';
import type { DataSource, SuggestedOrderProduct } from '@/features/catalogue/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showFailureAction } from '@/state/popups/overlay';
import type { AppThunk } from '@/state/types';
import { createHashCode } from '@/utils/hashes';

/**
 * Typed as partial so that a market without an entry reads as undefined, which the fallback in
 * getCountryName depends on.
 */
const ownNames: Partial<Record<Market, string>> = SOCountryIdentifier;

/** The market as the suggested-order service knows it. */
export function getCountryName(siteId: SiteId): string {
  const market = marketOf(siteId);
  // Both a site without a market and a market without a name of its own end at
  // getCountryIdentifier.
  return (market && ownNames[market]) ?? getCountryIdentifier(siteId);
}

/** The service's cache finds an answer by the digest of this text: every space counts, and nothing is escaped. */
export const createPayload = (storeId: string, countryName: string, withHeroes: boolean): GraphQLPayload => ({
  data: {
    query: `
      {
        productsByQuery(products:{StoreID:"${storeId}", CountryName:"${countryName}"}) {
          responseMessage
          statusCode
          products {
            batchId
            productId
            suggestedUnits
            displayRank
            NRouteType
            CIDRoute
            DSchedStartTime
            ${withHeroes ? 'herosFlag' : ''}
          }
        }
      }
    `,
  },
});

interface QueryResult {
  productsByQuery?: { statusCode?: number; responseMessage?: string; products?: SuggestedOrderProduct[] | null } | null;
}
/**
 * The result is accepted bare or wrapped in data, as suggestedOrderShape allows.
 */
type QueryAnswer = QueryResult & { data?: QueryResult | null };

/** Stores the lines of an answer and gives them; null where it reports none. */
const takeLines =
  (answer: Outcome<QueryAnswer>): AppThunk<SuggestedOrderProduct[] | null> =>
  dispatch => {
    // The wrapped result is preferred where data is present. A failed call is turned into a result
    // with a message but no status code, so the lines below handle it like any other failure.
    const result = answer.ok ? (answer.data.data ?? answer.data).productsByQuery : { responseMessage: answer.message };
    // An OK status with null products gives an empty list, which means a load that recommends
    // nothing; null is kept for failure.
    const lines = result?.statusCode === responseStatus.OK ? (result.products ?? []) : null;
    // Tells a service that reported a status from a call that brought none.
    const isAnswer = result?.statusCode !== undefined;
    // An empty array is truthy, so an answer without recommendations is still stored as loaded.
    dispatch(lines ? suggestedOrderLoaded(lines) : suggestedOrderFailed(result?.responseMessage, isAnswer));
    return lines;
  };

/** Asks the service itself. Resolves the lines, null when the load fails. */
const suggestedOrderAction =
  (
    request: DataSource & { payload: GraphQLPayload; hashCode?: string },
    config: RequestConfig,
  ): AppThunk<Promise<SuggestedOrderProduct[] | null>> =>
  async (dispatch, getState) => {
    dispatch(suggestedOrderRequested());
    // The sample takes the same action as a real answer, and the payload of that action is what
    // the caller gets.
    if (request.type === API.IgnoreAPI) return dispatch(suggestedOrderLoaded(sampleSuggestedOrder)).payload;
    const call = SuggestedOrderAPI.suggestedOrder<QueryAnswer>(request, { ...config, timeout: APITimeoutTime });
    const answer = await outcome(call, suggestedOrderShape);
    // The state is read after the wait, since the user may have moved on meanwhile. The null then
    // looks the same to the caller as a failure, but no failure is recorded.
    return isStillWanted(config, getState()) ? dispatch(takeLines(answer)) : null;
  };

/**
 * A true callPostKvd means that the cache has no entry and the caller should ask the service.
 */
type CacheAnswer = { callPostKvd: true } | { callPostKvd: false; products: SuggestedOrderProduct[] };

/** Asks the service's cache. Resolves null when the call fails. */
const getSuggestedOrderAction =
  (
    { isRepeated, ...request }: { countryIdentifier: string; hashCode: string; isRepeated?: boolean },
    config: RequestConfig,
  ): AppThunk<Promise<CacheAnswer | null>> =>
  async (dispatch, getState) => {
    dispatch(suggestedOrderRequested());
    // The spread comes first so that the address and timeout below win over the config's. An empty
    // KVD_API_URL also falls back to API_URL, because || passes over empty strings.
    const toCache = {
      ...config,
      API_URL: config.KVD_API_URL || config.API_URL,
      'country-name': request.countryIdentifier,
      timeout: APITimeoutTime,
    };
    const answer = await outcome(ProductAPI.getSuggestedOrder<QueryAnswer>(request, toCache), suggestedOrderShape);
    if (!isStillWanted(config, getState())) return null;
    // Rejections are settled here, before takeLines, so that a 404 is not recorded as a failure.
    if (!answer.ok && answer.rejected) {
      // Nothing is dispatched for a miss: the request stays open until the service has been asked.
      if (answer.status === 404) return { callPostKvd: true };
      dispatch(suggestedOrderFailed(answer.message));
      // A repeated load still records its failure but does not tell the user again.
      if (!isRepeated) dispatch(showFailureAction(answer));
      return null;
    }
    // Reached by good answers, by answers with another status code and by failures that are not
    // rejections.
    const lines = dispatch(takeLines(answer));
    if (!lines && !isRepeated) dispatch(showFailureAction(answer));
    return { callPostKvd: false, products: lines ?? [] };
  };

interface SuggestedOrderRequest {
  cacheFirst: boolean;
  withHeroes: boolean;
  /** Of a load that has failed, and was told of then. */
  isRepeated?: boolean;
}

/** Loads the current store's suggested order. Resolves its lines, null when the load fails. */
export const loadSuggestedOrderAction =
  (
    { cacheFirst, withHeroes, isRepeated }: SuggestedOrderRequest,
    config: RequestConfig,
  ): AppThunk<Promise<SuggestedOrderProduct[] | null>> =>
  async dispatch => {
    const countryIdentifier = getCountryName(config.API_SITE_ID);
    const payload = createPayload(config.STOREID, countryIdentifier, withHeroes);
    if (!cacheFirst) return dispatch(suggestedOrderAction({ payload }, config));

    // The digest must come from the very payload that is sent after a miss, so both use this one
    // object.
    const hashCode = createHashCode(payload);
    const cached = await dispatch(getSuggestedOrderAction({ countryIdentifier, hashCode, isRepeated }, config));
    // A cache that failed, or an answer no longer wanted, ends the load here; the service is not
    // tried instead.
    if (!cached) return null;
    return cached.callPostKvd ? dispatch(suggestedOrderAction({ payload, hashCode }, config)) : cached.products;
  };
