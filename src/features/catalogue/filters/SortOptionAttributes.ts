/*
 * Builds lists of sort options from the translated texts, one for products and a shorter one for
 * the order history. The product list depends on the permission, which can remove the two price
 * orders, and on the screen, which changes one description. The texts are fixed when the builders
 * are made, so another language needs a new call with its texts.
 */
import { MatchPermissionRoles } from '@/config/codes/permissionRoles';
import { permissions } from '@/config/constants/stores';
import { SortingScreenType } from '@/filters/sorting';
import type { Translations } from '@/translations/useTranslation';
import { SortType } from '@/utils/sortType';

export interface ProductSortOption {
  /**
   * Belongs to the order and is not a position: without the price orders the list runs 1, 4, 5.
   */
  sequence: number;
  /** The short form, for the chip. */
  selectedVal?: string;
  sortType: SortType;
  title?: string;
  desc?: string;
}

/** The orders that product lists offer. */
export const SortOptionAttributes = (texts: Translations['Translate']) => ({
  getSortOptionAttributes(permission?: string | null, screenType?: string): ProductSortOption[] {
    // A missing or empty permission counts as seeing prices, so the price orders are held back
    // only for a given permission that matches neither role.
    const seesPrices = !permission || MatchPermissionRoles([permissions.CEDO, permissions.DO], permission);
    const isFavourites = screenType === SortingScreenType.YOURFAVOURITES;
    const byPrice = [
      {
        sequence: 2,
        selectedVal: texts.Sort_opt_lowhigh,
        sortType: SortType.LOWHIGH,
        title: texts.Sort_price_low_to_high_title,
        desc: texts.Sort_price_low_to_high_desc,
      },
      {
        sequence: 3,
        selectedVal: texts.Sort_opt_highlow,
        sortType: SortType.HIGHLOW,
        title: texts.Sort_price_high_to_low_title,
        desc: texts.Sort_price_high_to_low_desc,
      },
    ];
    return [
      {
        sequence: 1,
        selectedVal: texts.Sort_opt_relevance,
        sortType: SortType.RELEVANCE,
        title: texts.Sort_relevance_title,
        desc: isFavourites ? texts.Sort_relevance_desc_favourites : texts.Sort_relevance_desc,
      },
      ...(seesPrices ? byPrice : []),
      {
        sequence: 4,
        selectedVal: 'A-Z',
        sortType: SortType.ATOZ,
        title: texts.Sort_alpha_title,
        desc: texts.Sort_alpha_desc,
      },
      {
        sequence: 5,
        selectedVal: 'Z-A',
        sortType: SortType.ZTOA,
        title: texts.Sort_alpha_reverse_title,
        desc: texts.Sort_alpha_reverse_desc,
      },
    ];
  },

  // These values number this list alone: ATOZ is 1 here but has the sequence 4 above.
  orderHistorySortArray: () => [
    { label: texts.OrderHistory_DrpDwn_ABD, value: 1, sortType: SortType.ATOZ },
    { label: texts.OrderHistory_DrpDwn_DBD, value: 2, sortType: SortType.ZTOA },
  ],
});
