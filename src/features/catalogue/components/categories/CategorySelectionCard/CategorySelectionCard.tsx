import type { ComponentProps } from 'react';

import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';

import { DefaultCategorySelectionCard } from './DefaultCategorySelectionCard';
import { MexicoCategorySelectionCard } from './MexicoCategorySelectionCard';

type CategorySelectionCardProps = ComponentProps<typeof DefaultCategorySelectionCard> &
  ComponentProps<typeof MexicoCategorySelectionCard>;

/** The card that the market's flag chooses, so it needs what both need. A screen that knows its kind draws that one. */
export function CategorySelectionCard(props: CategorySelectionCardProps) {
  const { ProductCatalog_UseCategoriesAPI: hasRouteTypes } = useFeatureFlagHook();
  return hasRouteTypes ? <MexicoCategorySelectionCard {...props} /> : <DefaultCategorySelectionCard {...props} />;
}
