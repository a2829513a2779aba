/*
 * Loads the product categories once on mount, and hands out the support text together with the
 * logo lookup.
 */
import { useEffect, useEffectEvent } from 'react';

import { useProduct } from '@/features/catalogue/hooks/loading/useProduct';
import { useTranslate } from '@/hooks/formats/useTranslate';

import { useProviderImage } from './useProviderImage';

export function useCustomerSupportPopup() {
  const { CreateSupportTranslation } = useTranslate();
  const { loadAllCategories } = useProduct();
  // As an effect event the loader needs no place in the dependencies, so a new function doesn't
  // load again.
  const refreshCategories = useEffectEvent(loadAllCategories);
  useEffect(() => {
    refreshCategories();
  }, []);

  return { CreateSupportTranslation, ...useProviderImage() };
}
