import { memo } from 'react';
import { shallowEqual } from 'react-redux';

import { FilterItemRow } from '@/components/molecules/FilterItemRow';
import type { ProductFilterGroup, ProductFilterItem } from '@/filters/filterTypes';

import { FilterSection } from './FilterSection';

/** Sizes are written as they come: "1 L", "XL". */
const SIZE = 4;

interface ItemContentProps {
  item: ProductFilterGroup;
  title?: string;
  currentLanguageCode: string;
  lastChild: boolean;
  isCapitalize: boolean;
  handleCheckBoxClick(parentId: number, item: ProductFilterItem): void;
}

/** By content: a tick makes the owner build all its groups anew. */
const isSame = ({ item: before, ...others }: ItemContentProps, { item: after, ...next }: ItemContentProps) =>
  shallowEqual(others, next) &&
  before.items.length === after.items.length &&
  before.items.every((row, index) => shallowEqual(row, after.items[index]));

/** The section of one kind of filter. */
export const ItemContent = memo(function ItemContent({ item: group, ...props }: ItemContentProps) {
  return (
    <FilterSection title={props.title} lastChild={props.lastChild}>
      {group.items.map(item => (
        <FilterItemRow
          key={item.id}
          item={item}
          currentLanguageCode={props.currentLanguageCode}
          isCapitalize={props.isCapitalize && group.filterTypeId !== SIZE}
          handleCheckBoxClick={props.handleCheckBoxClick}
        />
      ))}
    </FilterSection>
  );
}, isSame);
