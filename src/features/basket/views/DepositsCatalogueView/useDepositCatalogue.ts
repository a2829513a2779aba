/*
 * Supplies the deposits screen: it loads the deposit data, maps each product to an order entry in
 * the current language and currency format, and hands on the load state with the store's
 * permission and afhStore flag.
 */
import { useMemo } from 'react';

import { GetOrderDeposit } from '@/features/basket/deposits/depositProduct';
import { useCurrencyFormatter, useLanguage, useProduct } from '@/hooks';
import { useLoad } from '@/hooks/loading/useLoad';
import { useAppSelector } from '@/state/hooks';

export function useDepositCatalogue() {
  const { getDepositData } = useProduct();
  const { currentLanguageCode } = useLanguage();
  const { currencyFormat } = useCurrencyFormatter();
  const { permissions: permission, afhStore: isAfhStore } = useAppSelector(state => state.store.currentStore);
  const { data, isLoading, loadState } = useLoad(getDepositData);

  // Until data is there the list is empty, not undefined, so a caller can map it or read its
  // length at once.
  const depositProducts = useMemo(
    () => data?.map(product => GetOrderDeposit(product, currentLanguageCode, currencyFormat)) ?? [],
    [data, currentLanguageCode, currencyFormat],
  );
  return { depositProducts, isLoading, loadState, permission, isAfhStore };
}
