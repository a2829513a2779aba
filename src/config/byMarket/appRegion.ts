/*
 * Sorts a site into a region code and a sector. Both exported getters read one half of the same
 * pair from regionOf, so they cannot disagree about which entry applies.
 */
import { type ByMarket, CountryCode, marketOf, type SiteId } from '@/config/markets';

type Region = (typeof CountryCode)[keyof typeof CountryCode];
type Sector = 'LATAM' | 'ESSA' | 'APAC' | '';

/** How the payment gateway and the write-back service sort the markets. Those with nothing count as Colombia. */
const regions: ByMarket<readonly [Region, Sector] | undefined> = {
  Colombia: [CountryCode.Columbia, 'LATAM'],
  Brazil: [CountryCode.Brazil, 'LATAM'],
  DominicanRepublic: [CountryCode.DominicanRepublic, 'LATAM'],
  Mexico: [CountryCode.Mexico, 'LATAM'],
  MexicoWholesaler: [CountryCode.Mexico, ''],
  Turkey: [CountryCode.Turkey, 'ESSA'],
  Spain: [CountryCode.Spain, 'ESSA'],
  Russia: [CountryCode.RUSSIA, 'ESSA'],
  Romania: [CountryCode.Romania, 'ESSA'],
  Portugal: [CountryCode.Portugal, 'ESSA'],
  NewZealand: [CountryCode.NewZealand, 'APAC'],
  Thailand: undefined,
  Poland: undefined,
  Chile: undefined,
  Argentina: undefined,
};

function regionOf(siteId: SiteId): readonly [Region, Sector] {
  const market = marketOf(siteId);
  // An unknown site and a market listed as undefined both end here. The fallback has Colombia's
  // region but a blank sector, so site 22 gives CO and '', while Colombia itself gives LATAM.
  return (market && regions[market]) ?? [CountryCode.Columbia, ''];
}

export const getAppRegion = (siteId: SiteId): Region => regionOf(siteId)[0];

export const getSector = (siteId: SiteId): Sector => regionOf(siteId)[1];
