import type { Market } from '@/config/markets';

const mexico = '44100 Guadalajara, 97000 Mérida, 76000 Querétaro';

/** Other towns of a market, each after a postal code of its own. */
const towns: Readonly<Record<Market, string>> = {
  Argentina: 'X5000 Córdoba, Q8300 Neuquén, S2000 Rosario',
  Brazil: '70040-010 Brasília, 74003-010 Goiânia, 80010-000 Curitiba',
  Chile: '2340000 Valparaíso, 4030000 Concepción, 7750000 Ñuñoa',
  Colombia: '050001 Medellín, 760001 Cali, 540001 Cúcuta',
  DominicanRepublic: '23000 Higüey, 94000 Baní, 22000 La Romana',
  Mexico: mexico,
  MexicoWholesaler: mexico,
  NewZealand: '6011 Wellington, 3330 Taupō, 0110 Whangārei',
  Poland: '30-001 Kraków, 80-001 Gdańsk, 61-001 Poznań',
  Portugal: '4000-001 Porto, 7000-001 Évora, 2900-001 Setúbal',
  Romania: '500001 Brașov, 700001 Iași, 300001 Timișoara',
  Russia: '420111 Казань, 302000 Орёл, 170100 Тверь',
  Spain: '29001 Málaga, 14001 Córdoba, 24001 León',
  Thailand: '50000 เชียงใหม่, 83000 ภูเก็ต, 40000 ขอนแก่น',
  Turkey: '06420 Çankaya, 35250 Konak, 16110 Nilüfer',
};

/** Where a store lies whose owner has them in several towns. Every fourth one is at home. */
export function townAt(market: Market, place: number) {
  const [postalCode, ...words] = towns[market].split(', ')[(place % 4) - 1]?.split(' ') ?? [];
  return postalCode ? { postalCode, city: words.join(' ') } : undefined;
}
