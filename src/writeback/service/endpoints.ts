import { useEnv } from '@/config/build';
import { getGlobal } from '@/writeback/globals';

/** A build knows the gateways' hosts for its own environment. */
type Host = `APP_RUNTIME_HOST_${'LATAM' | 'EUROPE' | 'APAC' | 'KVD'}`;
type Address = readonly [host: Host, path: string];
type Entry = Readonly<Partial<Record<string, Address>>>;
type Table = ReadonlyMap<string, Entry>;

const everywhere = (address: Address): Entry => ({ dev: address, qa: address, prod: address });

// The paths differ as the gateways' do.
const latam: Entry = {
  dev: ['APP_RUNTIME_HOST_LATAM', '/it/eaip/v2/appruntime'],
  qa: ['APP_RUNTIME_HOST_LATAM', '/it/eaip/v1/appruntime'],
  prod: ['APP_RUNTIME_HOST_LATAM', '/it/eaip/v1/appruntime/'],
};
const europe = everywhere(['APP_RUNTIME_HOST_EUROPE', '/it/eaip/v1/appruntime/']);
const apac = everywhere(['APP_RUNTIME_HOST_APAC', '/it/eiap/v1/appruntime/']);
const bdr = { ...everywhere(['APP_RUNTIME_HOST_KVD', '/cgf/appruntime/aprtbdrapi/v1/apprt-bdrapi']), prod: latam.prod };

const table = (entries: Record<string, Entry>): Table => new Map(Object.entries(entries));

/** The markets that report. The Mexican ones do not. */
export const constants = table({
  CO: latam,
  DO: latam,
  BR: latam,
  TR: europe,
  SP: europe,
  PT: europe,
  RO: europe,
  RU: europe,
  NZ: apac,
});

const variants = {
  usual: {
    constants,
    sectorConstants: table({ LATAM: latam, EUROPE: europe, ESSA: europe, APAC: apac }),
    hasUser: true,
  },
  bdr: { constants: table({ CO: bdr }), sectorConstants: table({ LATAM: bdr }), hasUser: false },
};

/** Where the calling app reports, and whether it does so for a signed-in user. */
export const getConfigData = () => (getGlobal('appName') === 'bdr' ? variants.bdr : variants.usual);

/** The address for a record: its sector's, else the market's; the empty text without one. */
export function getValidUrl({ sector = '' }: { sector?: string }, market: string, env: string): string {
  const tables = getConfigData();
  const entry =
    tables.sectorConstants.get(sector.trim().toUpperCase()) ?? tables.constants.get(market.trim().toUpperCase());
  const [host, path] = entry?.[env.trim().toLowerCase()] ?? [];
  const origin = host && useEnv()[host];
  return origin ? origin + path : '';
}
