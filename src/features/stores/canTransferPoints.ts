import { permissions } from '@/config/constants/stores';
import type { Store } from '@/features/session/types';

/** Whether another of the user's stores can take points of the current one. Stores that only order collect none. */
export function canTransferPoints(
  current: Partial<Store>,
  stores: readonly Store[],
  /** Where the law lets points go to the same taxpayer only. */
  isWithinTaxId: boolean,
): boolean {
  if (current.permissions === permissions.DO) return false;
  return stores.some(
    store =>
      store.storeId !== current.storeId &&
      store.permissions !== permissions.DO &&
      (!isWithinTaxId || store.taxId === current.taxId),
  );
}
