/*
 * Builds a fixed catalogue once, when the module loads, and offers lookups into it. Each entry of
 * families is multiplied out, flavour by flavour and pack by pack, through article; can and
 * multipack reuse article for the forms that no family lists. The joined list then gets ids by
 * position, and byKey indexes it so that articleOf and productId can find an entry by its readable
 * key. The sets and highlights at the end name articles by that same key, so changing a kind, a
 * flavour key or an amount means changing them too.
 */
import type { Text } from '@sandbox/world/languages';

import { ProductsType } from '@/pricing/basket/warehouses';

import { flavourNames, groupNames, type kindNames, type packageNames } from './words';

// What the maker sells, the same in every market.

export const brands = {
  Kravelo: '11',
  Torvaz: '12',
  Nozarel: '13',
  Dolbetta: '14',
  Colbriza: '15',
  Voltaru: '16',
  Brumala: '17',
  Orchavel: '18',
};

/**
 * Each id is the id of its brand with one more digit: Kravelo is 11, so its sub-brands are 111 and
 * 112.
 */
export const subBrands = {
  'Kravelo Classic': '111',
  'Kravelo Pop': '112',
  'Colbriza Cola': '151',
  'Colbriza Fruit': '152',
  'Orchavel Pure': '181',
  'Orchavel Tea': '182',
};

const { SNACKS, BEVERAGES } = ProductsType;

/**
 * Each picture is that of a multipack below: "case-crisps" passed to multipack becomes
 * "product-case-crisps". The type decides whether sizes are in grams or millilitres and whether an
 * article can count as sugared.
 */
export const categories = {
  salty: { id: '10', name: groupNames.salty, type: SNACKS, picture: 'product-case-crisps' },
  sweets: { id: '20', name: groupNames.sweets, type: SNACKS, picture: 'product-case-chocolate' },
  fizzy: { id: '30', name: groupNames.fizzy, type: BEVERAGES, picture: 'product-case-cola' },
  still: { id: '40', name: groupNames.still, type: BEVERAGES, picture: 'product-case-water' },
};

export type CategoryName = keyof typeof categories;
/**
 * Taken from the keys of the word lists, so a kind or flavour without a translated name does not
 * compile.
 */
type Kind = keyof typeof kindNames;
type Flavour = keyof typeof flavourNames;

/** Grams or millilitres, what a shop pays for one in euros, and how many are in a case; 1 is sold by the piece. */
type Pack = readonly [amount: number, euros: number, perCase: number];

interface Family {
  subCategoryId: string;
  category: CategoryName;
  brand: keyof typeof brands;
  subBrand?: keyof typeof subBrands;
  container: keyof typeof packageNames;
  /**
   * At least one flavour is required by the type. The order here sets the order of the articles,
   * and with it their ids.
   */
  flavours: readonly [Flavour, ...Flavour[]];
  /** From small to large. */
  packs: readonly Pack[];
}

/**
 * The Record type demands an entry for each kind in kindNames. The first digit of a subCategoryId
 * matches that of its category's id, as 101 does with 10. Entries are read in the order written,
 * so one added in the middle moves the ids of all articles after it.
 */
export const families: Readonly<Record<Kind, Family>> = {
  crisps: {
    subCategoryId: '101',
    category: 'salty',
    brand: 'Kravelo',
    subBrand: 'Kravelo Classic',
    container: 'bag',
    flavours: ['paprika', 'salt', 'cheese', 'cream', 'barbecue', 'chili'],
    packs: [
      [40, 0.48, 20],
      [130, 1.15, 12],
      [220, 1.79, 1],
    ],
  },
  tortilla: {
    subCategoryId: '102',
    category: 'salty',
    brand: 'Torvaz',
    container: 'bag',
    flavours: ['cheese', 'chili', 'lime', 'salsa'],
    packs: [
      [45, 0.55, 20],
      [150, 1.32, 10],
      [280, 2.1, 1],
    ],
  },
  popcorn: {
    subCategoryId: '103',
    category: 'salty',
    brand: 'Kravelo',
    subBrand: 'Kravelo Pop',
    container: 'bag',
    flavours: ['butter', 'caramel'],
    packs: [
      [35, 0.42, 16],
      [90, 0.89, 12],
    ],
  },
  nuts: {
    subCategoryId: '104',
    category: 'salty',
    brand: 'Nozarel',
    container: 'bag',
    flavours: ['salted', 'cashew', 'honey', 'mix'],
    packs: [
      [60, 0.74, 14],
      [180, 1.95, 1],
    ],
  },
  crackers: {
    subCategoryId: '105',
    category: 'salty',
    brand: 'Nozarel',
    container: 'box',
    flavours: ['cheese', 'sesame'],
    packs: [
      [100, 0.68, 12],
      [250, 1.39, 8],
    ],
  },
  biscuits: {
    subCategoryId: '201',
    category: 'sweets',
    brand: 'Dolbetta',
    container: 'bag',
    flavours: ['chocolate', 'butter', 'cocoa', 'oat'],
    packs: [
      [75, 0.52, 18],
      [200, 1.18, 10],
    ],
  },
  chocolate: {
    subCategoryId: '202',
    category: 'sweets',
    brand: 'Dolbetta',
    container: 'bar',
    flavours: ['milk', 'hazelnut', 'caramel', 'dark'],
    packs: [
      [45, 0.5, 24],
      [100, 0.98, 12],
    ],
  },
  cola: {
    subCategoryId: '301',
    category: 'fizzy',
    brand: 'Colbriza',
    subBrand: 'Colbriza Cola',
    container: 'bottle',
    flavours: ['classic', 'zero', 'cherry', 'lime'],
    packs: [
      [500, 0.69, 12],
      [1000, 0.99, 12],
      [2000, 1.45, 6],
    ],
  },
  soda: {
    subCategoryId: '302',
    category: 'fizzy',
    brand: 'Colbriza',
    subBrand: 'Colbriza Fruit',
    container: 'bottle',
    flavours: ['orange', 'lemon', 'grape', 'strawberry'],
    packs: [
      [500, 0.62, 12],
      [1500, 1.12, 6],
    ],
  },
  energy: {
    subCategoryId: '303',
    category: 'fizzy',
    brand: 'Voltaru',
    container: 'can',
    flavours: ['original', 'berry', 'tropical'],
    packs: [
      [250, 0.72, 12],
      [500, 1.08, 12],
    ],
  },
  water: {
    subCategoryId: '401',
    category: 'still',
    brand: 'Brumala',
    container: 'bottle',
    flavours: ['still', 'sparkling', 'lemon'],
    packs: [
      [500, 0.28, 24],
      [1000, 0.41, 12],
      [1500, 0.52, 6],
    ],
  },
  juice: {
    subCategoryId: '402',
    category: 'still',
    brand: 'Orchavel',
    subBrand: 'Orchavel Pure',
    container: 'box',
    flavours: ['orange', 'apple', 'mango', 'berries'],
    packs: [
      [200, 0.39, 24],
      [1000, 1.24, 1],
    ],
  },
  icedtea: {
    subCategoryId: '403',
    category: 'still',
    brand: 'Orchavel',
    subBrand: 'Orchavel Tea',
    container: 'bottle',
    flavours: ['peach', 'lemon', 'green'],
    packs: [
      [500, 0.66, 12],
      [1500, 1.19, 6],
    ],
  },
};

/** One thing that can be ordered. */
export interface Article extends Omit<Family, 'flavours' | 'packs'> {
  /** Such as "crisps-paprika-40": its picture and its amount. */
  key: string;
  id: string;
  kind: Kind;
  /**
   * The translated text, no longer the key of the flavour, which is why anything that depends on
   * the key is worked out in article.
   */
  flavour: Text;
  picture: string;
  amount: number;
  /** 0 for the smallest pack of its family, 3 for a multipack. */
  sizeRank: number;
  /** Pieces that are sold to a customer as one. */
  pieces: number;
  /**
   * The price of one sold unit, so for a multipack it covers all its pieces: 4.5 for ten bags of
   * crisps, where a single bag costs 0.48.
   */
  euros: number;
  perCase: number;
  isSugared: boolean;
}

/**
 * Object.keys gives plain strings; this guard lets the filter below narrow them to Kind without a
 * cast.
 */
const isKind = (name: string): name is Kind => name in families;
export const kinds = Object.keys(families).filter(isKind);

/**
 * Makes one article without its id. For crisps, paprika and the first pack, the key is
 * "crisps-paprika-40" and the picture "product-crisps-paprika", which all sizes of that flavour
 * share.
 */
function article(kind: Kind, flavour: Flavour, picture: string, [amount, euros, perCase]: Pack, sizeRank: number) {
  // Takes the two lists out, so that the spread below copies just the fields that an article
  // shares with its family.
  const { flavours, packs, ...family } = families[kind];
  return {
    ...family,
    key: `${picture}-${amount}`,
    kind,
    flavour: flavourNames[flavour],
    picture: `product-${picture}`,
    amount,
    sizeRank,
    pieces: 1,
    euros,
    perCase,
    isSugared: categories[family.category].type === BEVERAGES && kind !== 'water' && flavour !== 'zero',
  };
}

/**
 * The container must come after the spread to replace the family's bottle. Rank 0 fits because 330
 * ml is below the 500 ml that cola and soda start with.
 */
const can = (kind: Kind, flavour: Flavour, picture: string): Omit<Article, 'id'> => ({
  ...article(kind, flavour, picture, [330, 0.46, 24], 0),
  container: 'can',
});

/**
 * The amount is that of one piece, not the total: eight cans of cola have amount 330 and pieces 8.
 * The "case-" names keep the keys apart, since "crisps-paprika-40" already belongs to the single
 * bag.
 */
const multipack = (
  kind: Kind,
  flavour: Flavour,
  picture: string,
  pieces: number,
  amount: number,
  euros: number,
): Omit<Article, 'id'> => ({
  ...article(kind, flavour, picture, [amount, euros, 1], 3),
  container: 'multipack',
  pieces,
});

/**
 * Ids are 1001 plus the place in this list: "crisps-paprika-40" gets 1001, the 130 g bag 1002, and
 * "crisps-salt-40" 1004 after three paprika packs. Add new articles at the end to leave existing
 * ids unchanged.
 */
export const articles: readonly Article[] = [
  ...kinds.flatMap(kind =>
    families[kind].flavours.flatMap(flavour =>
      families[kind].packs.map((pack, rank) => article(kind, flavour, `${kind}-${flavour}`, pack, rank)),
    ),
  ),
  can('cola', 'classic', 'can-cola'),
  can('soda', 'orange', 'can-orange'),
  can('soda', 'lemon', 'can-lemon'),
  multipack('crisps', 'paprika', 'case-crisps', 10, 40, 4.5),
  multipack('tortilla', 'cheese', 'case-tortilla', 10, 45, 5.2),
  multipack('chocolate', 'hazelnut', 'case-chocolate', 12, 45, 5.6),
  multipack('cola', 'classic', 'case-cola', 8, 330, 3.5),
  multipack('soda', 'orange', 'case-orange', 8, 330, 3.4),
  multipack('energy', 'original', 'case-energy', 12, 250, 7.9),
  multipack('water', 'still', 'case-water', 4, 1500, 1.95),
  multipack('icedtea', 'peach', 'case-icedtea', 4, 500, 2.5),
].map((each, place) => ({ ...each, id: String(1001 + place) }));

const byKey = new Map(articles.map(each => [each.key, each]));

/**
 * Throws on an unknown key instead of returning undefined, so a misspelt key shows up at once.
 */
export function articleOf(key: string): Article {
  const found = byKey.get(key);
  if (!found) throw new Error(`The range has no "${key}".`);
  return found;
}

/** The id of a product in every market, by a key such as "crisps-paprika-40". */
export const productId = (key: string) => articleOf(key).id;

/**
 * Pads with zeros to 18 characters: "1001" becomes "000000000030001001".
 */
export const externalIdOf = (id: string) => `3000${id}`.padStart(18, '0');

/**
 * Each key stands for one size: the 40 g and 220 g barbecue crisps are not in the set.
 */
export const soldOut = new Set([
  'crisps-barbecue-130',
  'nuts-mix-180',
  'chocolate-dark-100',
  'cola-lime-2000',
  'juice-mango-200',
]);

/** Not placed in the order of the shelf yet. */
export const unplaced = new Set(['tortilla-lime-280', 'biscuits-oat-200', 'soda-strawberry-1500', 'water-lemon-1000']);

/** Sent without a sub-category, so no list shows it. */
export const unfiled = 'icedtea-green-1500';

/** Sub-categories that no product has for its own. */
export const highlights = [
  {
    id: '901',
    name: groupNames.novelties,
    picture: 'product-energy-tropical',
    keys: [
      'crisps-chili-40',
      'crisps-chili-130',
      'popcorn-caramel-90',
      'chocolate-caramel-45',
      'cola-cherry-500',
      'energy-tropical-250',
    ],
  },
  {
    id: '902',
    name: groupNames.bestSellers,
    picture: 'product-crisps-paprika',
    keys: [
      'crisps-paprika-40',
      'crisps-salt-130',
      'tortilla-cheese-150',
      'chocolate-milk-45',
      'cola-classic-500',
      'can-cola-330',
      'water-still-500',
    ],
  },
];
