/*
 * Checks orderStart as a plain function, case by case, without a store or hooks. Fields that a
 * case leaves out arrive as undefined, and needsCategory counts as false.
 */
import { CountrySiteId } from '@/config/markets';

import { orderStart } from './orderStart';

const { Turkey, Poland, Mexico } = CountrySiteId;
const both = 'snack,beverage';

// A number in categories also switches the service on. In the last case one loaded category is not
// more than one, so no choice is needed, yet a mixed store that browses nothing still opens with
// the categories.
test.each([
  // Without the categories service.
  { siteId: Poland, buys: both, page: 'brands' },
  { siteId: Turkey, buys: 'SNACK', page: 'brands' },
  { siteId: Turkey, buys: both, page: 'categories', needsCategory: true },
  { siteId: Turkey, buys: both, browses: 'SNACK', page: 'products' },
  // With it.
  { siteId: Mexico, categories: 1, page: 'categories', needsCategory: true },
  { siteId: Poland, categories: 1, page: 'brands' },
  { siteId: Poland, categories: 2, browses: 'SNACK', page: 'categories', needsCategory: true },
  { siteId: Turkey, buys: both, categories: 1, page: 'categories' },
])(
  'site $siteId, buys $buys, browses $browses, categories $categories',
  ({ siteId, buys, browses, categories, page, needsCategory = false }) => {
    const start = orderStart({
      siteId,
      userCategoryType: buys,
      selectedCategoryType: browses,
      usesCategoriesAPI: categories !== undefined,
      isMexico: siteId === Mexico,
      categoriesLoaded: categories ?? 0,
    });
    expect(start).toEqual({ page, needsCategory });
  },
);
