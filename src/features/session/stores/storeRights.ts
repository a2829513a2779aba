import { permissions } from '@/config/constants/stores';
import type { Store } from '@/features/session/types';

/** The partners through whom an away-from-home store gets one kind of products only. */
const categoryTypes = new Map([
  ['82', 'SNACK'],
  ['83', 'BEVERAGE'],
]);

type StoreRights = Pick<Store, 'permissions' | 'userCategoryType'>;

/** What a store may do and order. In markets with the switch, away-from-home stores order directly. */
export function setPermissionForAFHStore(store: Store | undefined, updateDOPermissionAFH: boolean): StoreRights {
  if (!store?.afhStore || !updateDOPermissionAFH) {
    return { permissions: store?.permissions, userCategoryType: store?.userCategoryType };
  }
  const partner = store.relatedStore?.[0]?.gtmuId ?? '';
  return { permissions: permissions.DO, userCategoryType: categoryTypes.get(partner) ?? store.userCategoryType ?? '' };
}
