import { getArrayMatchedIndex } from '@/utils/lists';

import type { FilterOption } from './filterTypes';

type Flag = 'isSelected' | 'monthIsSelected';

// Both functions below change the options themselves: lists that share them have to show the same selection.

/** Unselects the first selected option and the first selected month. */
export function clearFilterArray<Option extends { [flag in Flag]?: boolean }>(options: readonly Option[]): Option[] {
  for (const flag of ['isSelected', 'monthIsSelected'] as const) {
    const selected = options[getArrayMatchedIndex(options, true, flag)];
    if (selected) selected[flag] = false;
  }
  return [...options];
}

/** Moves the selection to the option with the value. The selected option stays when it is chosen again. */
export function applyDefaultFilter<Option extends Partial<FilterOption>>(
  options: readonly Option[],
  value: unknown,
  fieldName: keyof FilterOption = 'filterType',
): Option[] {
  const selected = options[getArrayMatchedIndex(options, true, 'isSelected')];
  const chosen = options[getArrayMatchedIndex(options, value, fieldName)];
  if (selected !== chosen) {
    if (selected) selected.isSelected = false;
    if (chosen) chosen.isSelected = !chosen.isSelected;
  }
  return [...options];
}

interface SubBrandProduct {
  subBrand?: string;
  subBrandImageUrl?: string;
}

interface SubBrandOption<ParentId> {
  parentId: ParentId;
  id: string;
  title?: string;
  imageUrl?: string;
  isSelected: boolean;
}

/** An option for each sub-brand, given its products by sub-brand id. */
export const createFilterType = <ParentId>(
  productsBySubBrand: Readonly<Record<string, readonly SubBrandProduct[]>>,
  parentId: ParentId,
): SubBrandOption<ParentId>[] =>
  Object.entries(productsBySubBrand).map(([id, [product]]) => ({
    parentId,
    id,
    title: product?.subBrand,
    imageUrl: product?.subBrandImageUrl,
    isSelected: false,
  }));
