import { type ByMarket, marketOf, type SiteId } from '@/config/markets';

const domains: ByMarket<string | null> = {
  Colombia: null,
  Brazil: null,
  Spain: 'brivanta.dalvero.com',
  Turkey: 'morvelik.dalvero.com',
  Russia: 'sentrova.dalvero.com',
  Portugal: 'calvioro.dalvero.com',
  NewZealand: null,
  DominicanRepublic: null,
  Romania: 'halvestra.dalvero.com',
  Mexico: null,
  MexicoWholesaler: null,
  Thailand: null,
  Poland: 'tarnix.dalvero.com',
  Chile: null,
  Argentina: null,
};

/** The id under which the consent manager knows the market's app; null where the market does without it. */
export function getTrustArcDomain(siteId: SiteId): string | null {
  const market = marketOf(siteId);
  return market ? domains[market] : null;
}
