import { useEffect, useMemo, useState } from 'react';

import { GetOrderDeposit } from '@/features/basket/deposits/depositProduct';
import { useCurrencyFormatter, useLanguage, useProduct } from '@/hooks';
import type { Product } from '@/pricing/products/types';
import { useAppSelector } from '@/state/hooks';

export function useDepositCatalogue() {
  const { getDepositData } = useProduct();
  const { currentLanguageCode } = useLanguage();
  const { currencyFormat } = useCurrencyFormatter();
  const { permissions: permission, afhStore: isAfhStore } = useAppSelector(state => state.store.currentStore);
  const [loaded, setLoaded] = useState<Product[]>();

  useEffect(() => {
    getDepositData().then((products = []) => setLoaded(products));
  }, [getDepositData]);

  const depositProducts = useMemo(
    () => loaded?.map(product => GetOrderDeposit(product, currentLanguageCode, currencyFormat)) ?? [],
    [loaded, currentLanguageCode, currencyFormat],
  );
  return { depositProducts, isLoading: !loaded, permission, isAfhStore };
}
