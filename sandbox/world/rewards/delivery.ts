/*
 * Supplies the choices for having a reward delivered: who pays out cash, which identity documents
 * count, and which places an address can name. The lists are fixed, and each call builds new
 * objects from them. Places are asked for step by step, each answer narrowing the next list.
 */
import { byLocale, inLanguages, written } from '@sandbox/world/languages';

import { ContentTag } from '@/config/content/contentTags';
import type { Market } from '@/config/markets';
import type { Locations, Vendor } from '@/features/rewards/types';

/**
 * A market without names of its own gets the Spanish ones in vendorsOf.
 */
const vendorNames: Partial<Record<Market, string[]>> = {
  Brazil: ['Saque Já', 'Ponto Certo', 'Carteira Azul'],
  Turkey: ['Hızlı Nakit', 'Köşe Vezne', 'Mavi Cüzdan'],
};

/** Who pays out cash. The order shows a vendor by its id. */
export const vendorsOf = (market: Market): Vendor[] =>
  (vendorNames[market] ?? ['Giro Veloz', 'Punto Cerca', 'Billetera Azul']).map(name => ({ vendorId: name, name }));

/**
 * The key is the code that ends up in the id and the title; the translated name is only the
 * content.
 */
const idTypes = {
  CC: inLanguages(
    'Identity card|Cédula de identidad|Dowód osobisty|Documento de identidade|Carte de identitate|Удостоверение личности|บัตรประชาชน|Kimlik kartı|身份证',
  ),
  CE: inLanguages(
    'Residence permit|Cédula de extranjería|Karta pobytu|Autorização de residência|Permis de ședere|Вид на жительство|ใบถิ่นที่อยู่|İkamet izni|居留证',
  ),
  PA: inLanguages('Passport|Pasaporte|Paszport|Passaporte|Pașaport|Паспорт|หนังสือเดินทาง|Pasaport|护照'),
};

/** The documents by which a beneficiary is known. The title is what an order carries. */
export const beneficiaryIdTypes = (market: Market) =>
  Object.entries(idTypes).map(([code, name]) => ({
    id: `beneficiary-id-${code}`,
    tags: [ContentTag.REWARD_BENEFICIARY_ID_TYPES],
    title: written(market, () => code),
    content: byLocale(market, name),
    version_number: 1,
  }));

/**
 * City, then province, then districts. The names serve as keys, so a lookup needs the exact
 * spelling.
 */
const turkey: Partial<Record<string, Partial<Record<string, string[]>>>> = {
  Ankara: { Çankaya: ['Bahçelievler', 'Kavaklıdere', 'Kızılay'], Keçiören: ['Etlik', 'Kalaba'] },
  İstanbul: { Beşiktaş: ['Bebek', 'Levent'], Kadıköy: ['Caferağa', 'Fenerbahçe', 'Göztepe'], Üsküdar: ['Kuzguncuk'] },
  İzmir: { Karşıyaka: ['Bostanlı', 'Mavişehir'], Konak: ['Alsancak', 'Güzelyalı'] },
};

/** The address card prints a place's id. */
const entries = (names: string[]) => names.map(name => ({ id: name, label: name, value: name }));

/**
 * Answers with one level at a time: nothing chosen gives the cities, İzmir gives Karşıyaka and
 * Konak, and İzmir with Konak gives Alsancak and Güzelyalı. A province without a city is ignored.
 */
export function locationsIn({ city, province }: { city?: string; province?: string }): Locations {
  if (!city) return { city: entries(Object.keys(turkey)) };
  // An unknown city or province ends in an empty list instead of an error.
  const provinces = turkey[city] ?? {};
  return province ? { district: entries(provinces[province] ?? []) } : { province: entries(Object.keys(provinces)) };
}
