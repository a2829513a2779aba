import type { SiteId } from '@/config/markets';
import { checkIsSnacksAndBeverages } from '@/features/catalogue/lists/categoryTypes';

interface Situation {
  siteId: SiteId;
  /** What the store may buy. */
  userCategoryType: string | undefined;
  /** What the user browses. */
  selectedCategoryType: string | null | undefined;
  /** The categories come from a service of their own. */
  usesCategoriesAPI: boolean;
  isMexico: boolean;
  categoriesLoaded: number;
}

interface OrderStart {
  page: 'categories' | 'brands' | 'products';
  /** Nothing can be searched before a category is chosen. */
  needsCategory: boolean;
}

/** What the order tab opens with. */
export function orderStart(situation: Situation): OrderStart {
  const { siteId, userCategoryType, selectedCategoryType, usesCategoriesAPI } = situation;
  const isMixed = checkIsSnacksAndBeverages(siteId, userCategoryType);
  const needsCategory = usesCategoriesAPI
    ? situation.isMexico || situation.categoriesLoaded > 1
    : isMixed && !selectedCategoryType;

  if (needsCategory) return { page: 'categories', needsCategory };
  if (!isMixed) return { page: 'brands', needsCategory };
  return { page: selectedCategoryType ? 'products' : 'categories', needsCategory };
}
