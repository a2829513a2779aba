import { BillingKeys } from '@/config/byMarket/payments';
import { permissions } from '@/config/constants/stores';
import type { Store } from '@/features/session/types';

/** For tests: a store whose payer is known as "P" and its id. */
export const testStore = (storeId: string, own: Partial<Store> = {}): Store => ({
  storeId,
  name: `Store ${storeId}`,
  permissions: permissions.CEDO,
  relatedStore: [
    { typeCode: BillingKeys.BillToCustomerId, erpId: `B${storeId}` },
    { typeCode: BillingKeys.Payer, erpId: `P${storeId}` },
  ],
  ...own,
});
