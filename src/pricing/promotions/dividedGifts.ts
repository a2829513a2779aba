import { sumOf } from '@/pricing/amounts';

import type { FreeProduct, SelectedFreeProduct, YListFreeGoods } from './types';

// A promotion can give to both orders of a split basket. The store sees its gifts, and chooses them, once.

type Gifts = readonly SelectedFreeProduct[];
type Offers = readonly YListFreeGoods[];

const unitsOf = (gifts: Gifts) => sumOf(gifts, ({ product }) => product.quantity);

const withUnits = (gift: SelectedFreeProduct, quantity: number): SelectedFreeProduct => ({
  ...gift,
  freeProductQty: quantity,
  product: { ...gift.product, quantity },
});

/** One record for each gift of a promotion. */
export function joinedGifts(gifts: readonly FreeProduct[]): FreeProduct[] {
  const joined = new Map<string, FreeProduct>();
  for (const gift of gifts) {
    const key = `${gift.promoId} ${gift.product.id}`;
    const freeProductQty = gift.freeProductQty + (joined.get(key)?.freeProductQty ?? 0);
    joined.set(key, { ...gift, freeProductQty });
  }
  return [...joined.values()];
}

function joinedOffer(one: YListFreeGoods, other: YListFreeGoods): YListFreeGoods {
  const freeProductQty = one.freeProductQty + other.freeProductQty;
  const chosen = joinedGifts([...one.selectedFreeProducts, ...other.selectedFreeProducts]);
  return {
    ...one,
    freeProductQty,
    freeProducts: one.freeProducts.map(gift => ({ ...gift, freeProductQty })),
    selectedFreeProducts: chosen.map(gift => withUnits(gift, gift.freeProductQty)),
    selectedFreeProductsCount: one.selectedFreeProductsCount + other.selectedFreeProductsCount,
  };
}

const offerOf = ({ promoId }: YListFreeGoods, offers: Offers) => offers.find(offer => offer.promoId === promoId);

/** One offer for each promotion that lets the store choose. */
export function joinedOffers(one: Offers, other: Offers): YListFreeGoods[] {
  const joined = one.map(offer => {
    const twin = offerOf(offer, other);
    return twin ? joinedOffer(offer, twin) : offer;
  });
  return [...joined, ...other.filter(offer => !offerOf(offer, one))];
}

/** The first units of a choice, and the others. */
function dividedAfter(units: number, gifts: Gifts): [Gifts, Gifts] {
  let missing = units;
  const shares = gifts.map(gift => {
    const held = gift.product.quantity ?? 0;
    const taken = Math.min(held, missing);
    missing -= taken;
    return [withUnits(gift, taken), withUnits(gift, held - taken)] as const;
  });
  const ofSome = (gift: SelectedFreeProduct) => gift.freeProductQty > 0;
  return [shares.map(([first]) => first).filter(ofSome), shares.map(([, rest]) => rest).filter(ofSome)];
}

/** What the store has chosen, for each of the orders that offer it. A choice that is not complete is dropped whole. */
export function dividedChoices(choices: Offers, one: Offers, other: Offers): [Offers, Offers] {
  const divided = choices.map(choice => {
    const [mine, yours] = [offerOf(choice, one), offerOf(choice, other)];
    if (!mine || !yours) return [choice, choice] as const;
    const { selectedFreeProducts: gifts } = choice;
    const isComplete = unitsOf(gifts) === mine.freeProductQty + yours.freeProductQty;
    const [first, rest] = dividedAfter(mine.freeProductQty, isComplete ? gifts : []);
    return [
      { ...choice, selectedFreeProducts: first },
      { ...choice, selectedFreeProducts: rest },
    ] as const;
  });
  return [divided.map(([first]) => first), divided.map(([, rest]) => rest)];
}
