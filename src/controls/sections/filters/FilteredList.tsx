/*
 * Runs the multi-filter sheet against a small list of made-up rewards. The hook useMultiFilter
 * supplies the badge count, the opener for the header and the props of the sheet, and hands the
 * filter groups to listBy. From there rewardsBy works out the rows, and the state they land in
 * feeds the count in the header, the list and the notice for an empty result.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Text } from '@/components/atoms/Text';
import { NoFilterResult } from '@/components/molecules/NoFilterResult';
import { FilterHeader } from '@/components/organisms/FilterHeader';
import { MultiFilterBottomSheet } from '@/components/organisms/MultiFilterBottomSheet';
import { InLanguages } from '@/controls/InLanguages';
import { styles } from '@/controls/sections/styles';
import { createHistoryFilterRequest } from '@/features/orders/history/list/historyFilters';
import type { FilterGroup } from '@/filters/filterTypes';
import { useDateTime } from '@/hooks/formats/useDateTime';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useMultiFilter } from '@/hooks/multiFilter/useMultiFilter';
import { DateFormat, DateTime } from '@/utils/dateTime';

/**
 * Stands newest first, which rewardsBy relies on for sorting. The days are worked out once, when
 * the module loads, counted back from that moment.
 */
const rewards = [
  { name: 'Phone credit', kind: 'Voucher', inStock: true, monthsAgo: 0 },
  { name: 'Cooler', kind: 'Product', inStock: false, monthsAgo: 1 },
  { name: 'Cinema ticket', kind: 'Voucher', inStock: true, monthsAgo: 4 },
  { name: 'Shelf', kind: 'Product', inStock: true, monthsAgo: 9 },
].map(reward => ({ ...reward, day: DateTime().subtract(reward.monthsAgo, 'month').format(DateFormat.GGGG_MM_DD) }));

/**
 * The id must equal the kind of a reward, because rewardsBy compares the two.
 */
const kinds = ['Voucher', 'Product'].map(title => ({ id: title, title, chipCloseIcon: true }));
const switches = [{ id: 'stock', title: 'In stock', desc: 'Only what can be ordered now' }];

/**
 * Takes the groups by position, so their order must stay sort, period, status, type. Days are
 * compared as text, which needs the same year-first format on both sides; without a till, a row is
 * held against its own day and passes. No ticked kind means all kinds. With Voucher ticked and
 * sort selected, Cinema ticket comes before Phone credit.
 */
function rewardsBy([sort, period, status, type]: FilterGroup[], dateTimeFunc: ReturnType<typeof useDateTime>) {
  const { from = '', till } = createHistoryFilterRequest({ filterArray: [period], dateTimeFunc });
  const ticked = type?.list.flatMap(({ isSelected, id }) => (isSelected ? id : [])) ?? [];
  const shown = rewards.filter(
    ({ day, kind, inStock }) =>
      day >= from &&
      day <= (till ?? day) &&
      (inStock || !status?.list[0]?.isSelected) &&
      (ticked.length === 0 || ticked.includes(kind)),
  );
  // Reverses in place, which is fine as filter has made a new array; rewards keeps its order.
  return sort?.selected ? shown.reverse() : shown;
}

function List() {
  const { Translate: texts } = useTranslate();
  const dates = useDateTime();
  const [shown, setShown] = useState(rewards);
  const filter = useMultiFilter({
    checkBoxList: kinds,
    switchComp: { enabled: true, list: switches },
    listBy: groups => setShown(rewardsBy(groups, dates)),
  });

  return (
    <>
      <FilterHeader
        resultCounts={shown.length}
        resultText={texts.AccountView_filter_results}
        translate={texts}
        badgeCount={filter.badgeCount}
        onFilterButtonClick={filter.onShowFilterModal}
        style={styles.edgeToEdge}
      />
      <View testID="filtered rows">
        {shown.map(({ name, kind, day }) => (
          <Text key={name} style={styles.listRow}>
            {name} · {kind} · {DateTime(day).format(DateFormat.DDMMYYYY)}
          </Text>
        ))}
      </View>
      {shown.length === 0 && <NoFilterResult noResultTitle={texts.PointsBreakdownView_NoDataFound_Message} />}
      <MultiFilterBottomSheet
        {...filter.sheet}
        title={texts.Rewards_Catalogue_FilterBy_button}
        showButtonTitle={texts.YourRewardsView_show_results}
        clearButtonTitle={texts.YourRewardsView_clear_filter}
      />
    </>
  );
}

export default function FilteredList() {
  return (
    <InLanguages>
      <List />
    </InLanguages>
  );
}
