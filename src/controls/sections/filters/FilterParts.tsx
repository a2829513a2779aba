/*
 * Shows the pieces of the product filter on one page, fed from two states: the chosen order and
 * the ticked ids. A render builds the groups from the ticks, picks the ticked items out of them
 * and puts the sorting entry in front, so check boxes and tags are drawn from the same data. A
 * click on a check box and the removal of a tag go through the same toggle, which sets the ticks
 * and so starts the next render.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { FilterItem, FilterSection } from '@/components/molecules/FilterItem';
import { FilterTag } from '@/components/molecules/FilterTag';
import { NoFilterResult } from '@/components/molecules/NoFilterResult';
import { SortingItem } from '@/components/molecules/SortingItem';
import { Example } from '@/controls/Example';
import { styles } from '@/controls/sections/styles';
import type { AppliedFilter } from '@/filters/filterTypes';

const filterTitles = ['Brand', 'Sub-brand', 'Package', 'Size'].map((filterTypeTitle, index) => ({
  filterTypeId: index + 1,
  filterTypeTitle,
}));
/**
 * Goes by position: the second list, with Paprika, gets filterTypeId 2 and so belongs to
 * Sub-brand. Keep it in step with filterTitles.
 */
const choices = [['CRISPS', 'NUTS', 'SOLD OUT'], ['Paprika'], ['Bag', 'Can'], ['40 g', 'XL']];
const orders = ['Relevance', 'A-Z', 'Z-A'].map((title, index) => ({ sequence: index + 1, title, sortType: title }));

export default function FilterParts() {
  const [order, setOrder] = useState('Relevance');
  // Holds bare ids, which are the titles themselves, so one title must not stand in two groups.
  const [ticks, setTicks] = useState(['NUTS', 'XL']);
  const toggle = (_: unknown, { id }: AppliedFilter) =>
    setTicks(ticks.includes(String(id)) ? ticks.filter(tick => tick !== id) : [...ticks, String(id)]);

  const groups = choices.map((titles, index) => ({
    filterTypeId: index + 1,
    items: titles.map(id => ({
      parentId: index + 1,
      id,
      title: id,
      isSelected: ticks.includes(id),
      hasProductsInStock: id !== 'SOLD OUT',
      isInteractionEnable: id !== 'SOLD OUT',
    })),
  }));
  // Follows the order of choices, not that of the clicks.
  const ticked = groups.flatMap(({ items }) => items.filter(item => item.isSelected));
  const applied: AppliedFilter[] = [{ title: 'Sorted by: ', value: order, isSorting: true }, ...ticked];
  const tags = {
    currentLanguageCode: 'en',
    clearButtonTitle: 'Clear all',
    handleFilterRemove: toggle,
    // Empties the ticks but leaves the order, so the sorting entry stays among the applied
    // filters.
    handleClearAllOnSelectedFilter: () => setTicks([]),
  };

  return (
    <>
      <View style={styles.edgeToEdge}>
        <FilterItem
          isCapitalize
          filtersList={groups}
          filterTitles={filterTitles}
          currentLanguageCode="en"
          appliedFilters={applied}
          handleFilterTagRemove={toggle}
          handleCheckBoxClick={toggle}
        >
          <FilterSection title="Sort by">
            <SortingItem optionArr={orders} sortOptionValue={order} handleSortOption={({ title }) => setOrder(title)} />
          </FilterSection>
        </FilterItem>
      </View>
      <Example name="Tags under their button">
        <FilterTag {...tags} appliedFilters={applied} />
      </Example>
      <Example name="Tags beside it">
        <FilterTag {...tags} appliedFilters={ticked} isClearAllInline />
      </Example>
      <Example name="Nothing left">
        <NoFilterResult noResultTitle="Nothing to show here" />
      </Example>
    </>
  );
}
