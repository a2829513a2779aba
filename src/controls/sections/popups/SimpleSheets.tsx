/*
 * Ties the sheets for sorting and filtering to state, so that a choice outlasts the sheet and
 * shows in the line at the top. `order` and `types` are shared: the order can be set from the sort
 * sheet or the order filter, the types from either filter, and each sheet gets the current values.
 * The titled sheet uses neither.
 */
import { useState } from 'react';

import { Text } from '@/components/atoms/Text';
import { PrimaryBottomSheet } from '@/components/molecules/PrimaryBottomSheet';
import { FilterBottomSheet } from '@/components/organisms/FilterBottomSheet';
import { OrderFilter } from '@/components/organisms/OrderFilter';
import { SortByBottomSheet } from '@/components/organisms/SortByBottomSheet';
import { InMarket } from '@/controls/InMarket';
import { Opener } from '@/controls/Opener';
import { applyDefaultFilter } from '@/filters/filterSelection';
import type { FilterOption, SortOption } from '@/filters/filterTypes';

/**
 * `sequence` counts from 1, so "Newest first" at index 0 gets 1 and "Oldest first" gets 2. The
 * title doubles as `sortType`, by which an option is found again, so titles must differ.
 */
const orders: SortOption[] = ['Newest first', 'Oldest first'].map((title, index) => ({
  sequence: index + 1,
  title,
  chipLabel: title,
  sortType: title,
}));
/**
 * No option has `isSelected` set, so this list stands for "no filter" and can be put back as it
 * is.
 */
const allTypes: FilterOption[] = ['Online', 'Offline'].map(title => ({ id: title, title, filterType: title }));

export default function SimpleSheets() {
  const [order, setOrder] = useState(orders[0]);
  const [types, setTypes] = useState(allTypes);
  // Derived from the flags instead of stored, so it can't disagree with `types`. With nothing
  // selected it is undefined: the line above reads "All types" and `clearAll` is disabled.
  const type = types.find(option => option.isSelected);
  const filter = {
    title: 'Filter',
    filterOptionArr: types,
    applyFilterLogic: applyDefaultFilter,
    showButtonTitle: 'Show results',
    clearButtonTitle: 'Clear',
  };

  return (
    <InMarket>
      <Text>
        {order?.title} · {type?.title ?? 'All types'}
      </Text>
      <Opener name="Sort orders">
        {(isOpen, close) => (
          <SortByBottomSheet
            visible={isOpen}
            title="Sort by"
            optionArr={orders}
            defaultSelectedOption={order?.sortType}
            handleSelectOption={setOrder}
            onCloseSortAction={close}
          />
        )}
      </Opener>
      <Opener name="One filter">
        {(isOpen, close) => (
          <FilterBottomSheet {...filter} visible={isOpen} onShowResultAction={setTypes} onCloseFilerAction={close} />
        )}
      </Opener>
      <Opener name="Order filter">
        {(isOpen, close) => (
          <OrderFilter
            {...filter}
            visible={isOpen}
            optionArr={orders}
            selectedSort={order?.sortType}
            selectedSortType={order}
            selectedOrderType={type}
            user_permission="CEDO"
            applySortLogic={(list, sortType) => {
              // The callback delivers a `sortType`, not an option, hence the search. Without a
              // match `order` becomes undefined, which the `order?.` accesses allow for.
              setOrder(list.find(option => option.sortType === sortType));
              // The options go back unchanged, as only the choice is recorded here.
              return list;
            }}
            disableButtons={{ clearAll: !type, showResults: false }}
            onClearAll={() => {
              // Resets the types alone; the chosen order stays.
              setTypes(allTypes);
              close();
            }}
            onShowResultAction={(_, list) => setTypes(list)}
            onCloseFilerAction={close}
          />
        )}
      </Opener>
      <Opener name="Titled sheet">
        {(isOpen, close) => (
          <PrimaryBottomSheet isVisible={isOpen} title="Delivery" onClose={close} testID="titled">
            <Text>Your order arrives tomorrow between 8:00 and 12:00.</Text>
          </PrimaryBottomSheet>
        )}
      </Opener>
    </InMarket>
  );
}
