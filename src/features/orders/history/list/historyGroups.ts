import { ORDER_MODE } from '@/config/codes/orderVocabulary';
import type { SiteId } from '@/config/markets';
import type { HistoryTab } from '@/features/orders/types';
import { getFilterTypeObj } from '@/filters/filterGroups';
import { FilterConst } from '@/filters/filterOptions';
import type { FilterGroup } from '@/filters/filterTypes';
import { OrderSortOptionArr } from '@/filters/sorting';
import { defaultGroups } from '@/hooks/multiFilter/defaultGroups';
import { joinTexts } from '@/translations/joinTexts';
import type { Translations } from '@/translations/useTranslation';

import { type HistorySetting, openingTypes } from './historyList';

type Texts = Pick<Translations, 'Translate' | 'CalendarTranslation'>;

/** What every list of orders can be arranged by. */
export function sortAndPeriodGroups({ Translate, CalendarTranslation }: Texts): FilterGroup[] {
  const radio = { feature: FilterConst.Sort, title: Translate.Sort_by, list: OrderSortOptionArr(Translate) };
  return defaultGroups(joinTexts(Translate, CalendarTranslation), { checkBoxList: [], radio }).slice(0, 2);
}

/** The groups of a tab's filter sheet before any choice. The online tab has only one type of order. */
export function historyGroups(setting: HistorySetting, tab: HistoryTab, siteId: SiteId, texts: Texts): FilterGroup[] {
  const groups = sortAndPeriodGroups(texts);
  if (setting.OrderHistory_YourOrders_Tabs && tab === ORDER_MODE.ONLINE) return groups;
  const types = getFilterTypeObj({ siteId, translate: texts.Translate, featureFlags: setting });
  if (types.type === 'radio' && types.selected !== -1) {
    // What is listed already, so that who picks only a period keeps it.
    const { orderType } = openingTypes(setting, tab);
    types.selected = types.list.findIndex(({ value }) => value === orderType);
    types.defaultValue = types.selected;
  }
  // A radio group shows its chip only when it has a title for it.
  return [...groups, { ...types, chipTitle: ' ', filterTypeBy: FilterConst.FilterTypeByOrderType }];
}
