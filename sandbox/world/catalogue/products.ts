/*
 * Turns the articles of the range into the products, deposits, categories and catalogue metadata
 * that a market or store receives. For products, the store's category types filter the range
 * first, then each article is combined with the terms of the market, the terms of the store and
 * any change recorded in the world. Texts are written for the market's languages, and amounts in
 * euros go through `inMoney`. Sub-category ids and pictures come from the same tables for products
 * and categories, which keeps the two in step.
 */
import { categoryPicture, picture } from '@sandbox/world/content/picture';
import { byLocale, inOwnLanguage, type Say, written } from '@sandbox/world/languages';
import type { World } from '@sandbox/world/world';

import { useFeatureFlags } from '@/config/flags/featureFlags';
import { CountrySiteId, type Market } from '@/config/markets';
import type { CatalogueMetadata, Category } from '@/features/catalogue/types';
import type { Store } from '@/features/session/types';
import { ProductsType, WareHousesType } from '@/pricing/basket/warehouses';
import { getTaxType } from '@/pricing/products/taxes';
import type { DepositProduct, PriceAdjustment, Product } from '@/pricing/products/types';

import { largeCatalogue, storeTerms } from './catalogue';
import { inMoney, marketTerms, routeOf, routeTypeOf } from './marketTerms';
import { priceCutOf } from './promotions';
import {
  type Article,
  articles,
  brands,
  categories,
  externalIdOf,
  families,
  highlights,
  kinds,
  soldOut,
  subBrands,
  unfiled,
  unplaced,
} from './range';
import { nameOf, sizeOf } from './titles';
import { depositNames, groupNames, kindNames, packageNames, sentences, unitNames } from './words';

/**
 * The type of tax follows the site id, while the rate comes from the terms of the market.
 */
const mainTax = (market: Market) => ({
  type: getTaxType(CountrySiteId[market]),
  value: marketTerms(market).tax,
  valueType: '%',
});

/**
 * `perCase` decides everything: 24 gives a case with code CS and a multiplier of 24, and 1 gives a
 * piece with code EA and a multiplier of 1.
 */
const unit = (market: Market, perCase: number) => ({
  name: inOwnLanguage(market, perCase > 1 ? unitNames.case : unitNames.piece),
  code: perCase > 1 ? 'CS' : 'EA',
  conversionMultiplierToBase: perCase,
});

/**
 * The first flavour of the family stands for the whole kind, so each family needs at least one
 * flavour with a picture.
 */
const kindPicture = (kind: Article['kind']) => categoryPicture(`product-${kind}-${families[kind].flavours[0]}`);

/**
 * `holds` is text because it is also shown as the size; crateFor compares it with the case size as
 * a string. `lent` is the quantity reported for the store, and 0 is kept as an entry and not left
 * out.
 */
const containers = [
  { id: '9001', name: depositNames.crate, holds: '12', picture: 'deposit-crate', euros: 2.5, lent: 20 },
  { id: '9002', name: depositNames.crate, holds: '24', picture: 'deposit-crate', euros: 3.5, lent: 8 },
  { id: '9003', name: depositNames.rack, holds: '48', picture: 'deposit-rack', euros: 15, lent: 2 },
  { id: '9004', name: depositNames.rack, holds: '96', picture: 'deposit-rack', euros: 25, lent: 0 },
];

/** The racks and crates that a store can hand back. */
export function depositsOf(market: Market): DepositProduct[] {
  // Markets without deposits get an empty list, and productOf checks the same term before it links
  // a product to a crate.
  if (!marketTerms(market).hasDeposits) return [];
  // All containers travel on the route of fizzy drinks, whatever they hold, and are ordered from 1
  // as listed above.
  return containers.map(({ id, name, holds, picture: drawing, euros, lent }, place) => ({
    id,
    externalId: externalIdOf(id),
    productType: 'Deposit',
    displayName: byLocale(market, name),
    displaySize: written(market, () => `× ${holds}`),
    categoryId: '90',
    category: byLocale(market, groupNames.deposits),
    categoryType: ProductsType.BEVERAGES,
    routeTypeId: routeTypeOf(market, 'fizzy'),
    details: { imageUrl: picture(drawing) },
    displayOrder: place + 1,
    outStock: false,
    saleUoms: unit(market, 1),
    price: {
      basePrice: inMoney(market, euros),
      tax: [mainTax(market)],
      saleUoms: [unit(market, 1)],
      depositQuantity: lent,
    },
  }));
}

/** Cases of bottles come to an away-from-home store in a crate. */
function crateFor({ container, perCase }: Article) {
  // The case size must match exactly: bottles in cases of 24 find container 9002, while a case of
  // 6 finds none. The search covers racks as well, so 48 would find 9003.
  const crate = container === 'bottle' && containers.find(({ holds }) => holds === String(perCase));
  // Refers to the external id, the same one that depositsOf gives the container. Without a match
  // the field stays undefined, not an empty list.
  return crate ? [{ depositId: externalIdOf(crate.id), ratio: 1 }] : undefined;
}

function adjustmentsOf(market: Market, storeId: string, article: Article): PriceAdjustment[] {
  // Both flags can allow a second step, but only `enablePriorityCalculation` makes the adjustments
  // carry a priority.
  const { enablePriorityCalculation, isDiscountTypesForVanAndPreSell } = useFeatureFlags(CountrySiteId[market]);
  const { snackDiscount, beverageDiscount } = storeTerms(storeId);
  // A store has one agreed discount for snacks and one for everything else.
  const agreed = categories[article.category].type === ProductsType.SNACKS ? snackDiscount : beverageDiscount;
  // A second step needs a first: with no agreed discount there is none, whatever the flags say.
  const hasSecondStep = agreed > 0 && (enablePriorityCalculation || isDiscountTypesForVanAndPreSell);
  // The order of the keys is the order of the priorities. ZD34 holds the percentage of a FIXED
  // offer, which has to be in the price because the app only mentions it.
  const percentages = { ZD30: agreed, ZD34: priceCutOf(storeId, article), ZD44: hasSecondStep ? 2 : 0 };
  // Zeros are dropped before places are counted, so priorities have no gaps. With 5 agreed, no
  // price cut and a second step, ZD30 gets rate -5 and priority 1, and ZD44 gets rate -2 and
  // priority 2.
  return Object.entries(percentages)
    .filter(([, percent]) => percent > 0)
    .map(([type, percent], place) => ({
      id: `${type}-${storeId.slice(-4)}`,
      type,
      rate: -percent,
      unit: '%',
      priority: enablePriorityCalculation ? place + 1 : undefined,
    }));
}

/** Packs that are sold by the piece leave the warehouse in sixes, or at least three at a time. */
function orderSteps({ key, perCase, pieces, container }: Article) {
  // A minimum that is no multiple: the least that can be ordered is eight.
  if (key === 'nuts-cashew-180') return { allowedInMultiplesOf: 4, minimumOrderQuantity: 6 };
  // Cases and packs of several pieces are big enough to be ordered one at a time. This check comes
  // before the one on boxes, so a case of boxes is not held to sixes.
  if (perCase > 1 || pieces > 1) return { allowedInMultiplesOf: 1, minimumOrderQuantity: 1 };
  // Boxes go 6, 12, 18; other single packs go 3, 4, 5.
  return container === 'box'
    ? { allowedInMultiplesOf: 6, minimumOrderQuantity: 6 }
    : { allowedInMultiplesOf: 1, minimumOrderQuantity: 3 };
}

/**
 * Joins four sources: the article, the market's terms, the store and the changes in the world's
 * catalogue. `place` is the index in the store's filtered list, so the display order has no holes
 * where categories were left out.
 */
function productOf({ market, catalogue }: World, store: Store, article: Article, place: number): Product {
  const { id, key, kind, brand, subBrand, euros, perCase } = article;
  const { sizes, otherTaxes, hasDeposits, routes, soldOut: soldOutHere = [] } = marketTerms(market);
  const category = categories[article.category];
  const isSnack = category.type === ProductsType.SNACKS;
  // A change wins over the range through `??`, so only null or undefined falls back. An `outStock`
  // of false therefore brings back a product that the range or the market lists as sold out.
  const change = catalogue.changes.get(id);
  const edition = Math.floor(place / articles.length);
  const name = (say: Say) => nameOf(article, say) + (edition > 0 ? ` ${edition + 1}` : '');
  const displaySize = written(market, (say, locale) => sizeOf(article, say, locale));
  // A market may have its own size labels, picked by the article's rank; otherwise the size in the
  // first locale is used.
  const size = sizes?.[article.sizeRank] ?? Object.values(displaySize)[0];
  const brandImageUrl = picture(`brand-${brand.toLowerCase()}`);
  // Snacks stay internal in every market; other goods are external only where the rules are split.
  const isExternal = !isSnack && useFeatureFlags(CountrySiteId[market]).hasSplitRules;

  // Some fields are left open on purpose by key: the unfiled article has no sub-category and
  // unplaced ones have a null order. The suggested retail price is 1.6 times the euro price,
  // rounded up to a tenth before conversion: 1.24 gives 19.84, then 20, then 2.0. A crate is
  // linked only if the market has deposits and the store is `afhStore`.
  return {
    id,
    externalId: externalIdOf(id),
    productType: 'Standard',
    displayName: written(market, name),
    displaySize,
    shortDescription: byLocale(market, packageNames[article.container]),
    longDescription: byLocale(market, isSnack ? sentences.snack : sentences.beverage),
    brandId: brands[brand],
    brand: written(market, () => brand),
    brandImageUrl,
    ...(subBrand && {
      subBrandId: subBrands[subBrand],
      subBrand: written(market, () => subBrand),
      subBrandImageUrl: brandImageUrl,
    }),
    categoryId: category.id,
    category: byLocale(market, category.name),
    categoryImageUrl: picture(category.picture),
    // Where the catalogue is split by route, the route's title is the type.
    categoryType: routes ? inOwnLanguage(market, routeOf(market, article.category).name) : category.type,
    ...(key !== unfiled && {
      subCategoryId: article.subCategoryId,
      subCategory: byLocale(market, kindNames[kind]),
      subCategoryImageUrl: kindPicture(kind),
    }),
    alternateSubCategories: highlights
      .filter(({ keys }) => keys.includes(key))
      .map(each => ({ subCategoryId: each.id })),
    details: {
      imageUrl: picture(article.picture),
      size,
      package: inOwnLanguage(market, packageNames[article.container]),
    },
    productSize: size,
    productContainer: article.container,
    productLine: kind,
    productGroup: article.category,
    displayOrder: unplaced.has(key) ? null : place + 1,
    outStock: change?.outStock ?? (soldOut.has(key) || soldOutHere.includes(key)),
    routeTypeId: routeTypeOf(market, article.category),
    warehouse: isExternal ? WareHousesType.EXTERNAL : WareHousesType.INTERNAL,
    ...orderSteps(article),
    price: {
      basePrice: change?.basePrice ?? inMoney(market, euros),
      suggestedRetailSellingPrice: inMoney(market, Math.ceil(euros * 16) / 10),
      tax: [mainTax(market), ...(otherTaxes?.(article) ?? [])],
      adjustments: adjustmentsOf(market, store.storeId, article),
      saleUoms: [unit(market, perCase)],
      returnUoms: [unit(market, 1)],
      baseUOM: 'EA',
      depositsData: hasDeposits && store.afhStore ? crateFor(article) : undefined,
    },
  };
}

/** The range over and over, each edition a little dearer than the last. */
const largeRange = (): Article[] =>
  Array.from({ length: Math.ceil(largeCatalogue.products / articles.length) }, (_, edition) =>
    articles.map(article => ({
      ...article,
      id: String(Number(article.id) + edition * 10_000),
      euros: article.euros * (1 + edition / 100),
    })),
  )
    .flat()
    .slice(0, largeCatalogue.products);

/** What a store can order, at its own prices. */
export const productsOf = (world: World, store: Store): Product[] =>
  (world.catalogue.isLarge ? largeRange() : articles)
    .filter(({ category }) => store.userCategoryType?.includes(categories[category].type) ?? true)
    .map((article, place) => productOf(world, store, article, place));

/**
 * Worked out once at load, as it does not depend on the market; both functions below add the texts
 * to it. Kinds keep the order they have in `kinds`.
 */
const categoriesWithKinds = Object.entries(categories).map(([name, category]) => ({
  ...category,
  kinds: kinds.filter(kind => families[kind].category === name),
}));

/**
 * Uses the same ids as productOf, which is what lets a product be found under its category and
 * sub-category.
 */
export const categoriesOf = (market: Market): Category[] =>
  categoriesWithKinds.map(category => ({
    categoryID: category.id,
    categoryName: byLocale(market, category.name),
    categoryImageUrl: picture(category.picture),
    subCategories: category.kinds.map(kind => ({
      subCategoryId: families[kind].subCategoryId,
      subCategoryName: byLocale(market, kindNames[kind]),
      subCategoryImageUrl: kindPicture(kind),
    })),
  }));

/**
 * `displayCategory` is keyed by the English names in every market, unlike the highlighted
 * categories, which are translated. Their ids are those that productOf lists under
 * `alternateSubCategories`.
 */
export const metadataOf = (market: Market): CatalogueMetadata => ({
  allProducts: categoryPicture('product-case-tortilla'),
  snackImage: picture('product-case-crisps'),
  beverageImage: picture('product-case-cola'),
  productPointsEligibleCategory: ProductsType.SNACKS_BEVERAGES,
  displayCategory: Object.fromEntries(
    categoriesWithKinds.map(category => [category.name.en, category.kinds.map(kind => kindNames[kind].en)]),
  ),
  highlightedDisplayCategories: highlights.map(({ id, name, picture: drawing }) => ({
    subCategoryId: id,
    name: byLocale(market, name),
    imageUrl: categoryPicture(drawing),
  })),
});
