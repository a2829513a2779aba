import { type Market, marketOf, type SiteId } from '@/config/markets';

const domains: { readonly [name in Market]?: string } = {
  Spain: 'brivanta.dalvero.com',
  Turkey: 'morvelik.dalvero.com',
  Portugal: 'calvioro.dalvero.com',
  Romania: 'halvestra.dalvero.com',
  Russia: 'sentrova.dalvero.com',
  Poland: 'tarnix.dalvero.com',
};

/** The id under which the consent manager knows the market's app; null where the market does without it. */
export function getTrustArcDomain(siteId: SiteId): string | null {
  const market = marketOf(siteId);
  return (market && domains[market]) ?? null;
}
