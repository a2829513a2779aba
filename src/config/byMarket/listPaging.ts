import { marketOf, type SiteId } from '@/config/markets';

/** How near its end a list asks for its next page, as a share of its visible length. */
export const getOnEndReachedThreshold = (siteId: SiteId) => (marketOf(siteId) === 'Argentina' ? 0.62 : 0.72);
