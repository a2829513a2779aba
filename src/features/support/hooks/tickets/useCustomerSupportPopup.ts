import { useEffect, useEffectEvent } from 'react';

import { useRouteTypeCategories } from '@/features/catalogue/hooks/categories/useCategorySelection';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { useProviderImage } from './useProviderImage';

export function useCustomerSupportPopup() {
  const { CreateSupportTranslation } = useTranslate();
  const { categories, fetchCategories } = useRouteTypeCategories();

  const refreshCategories = useEffectEvent(() => {
    // Where there are none, they are on their way already.
    if (categories.length > 0) fetchCategories();
  });
  useEffect(() => refreshCategories(), []);

  return { CreateSupportTranslation, ...useProviderImage() };
}
