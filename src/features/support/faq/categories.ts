import type { FaqCategory } from '@/features/support/types';

const placeOf = ({ displayOrder }: FaqCategory) => displayOrder ?? Number.MAX_SAFE_INTEGER;

/** What a store of this type reads, in order. A category without tags is for all; one without a place comes last. */
export const categoriesFor = (categories: readonly FaqCategory[], storeType: string): FaqCategory[] =>
  categories.filter(({ tags }) => !tags || tags.includes(storeType)).sort((a, b) => placeOf(a) - placeOf(b));
