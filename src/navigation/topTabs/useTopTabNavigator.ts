import { permissions } from '@/config/constants/stores';
import { useAppSelector } from '@/state/hooks';

/** What the current store may do. Without a word about it, everything. */
export function useTopTabNavigator() {
  const permission = useAppSelector(state => state.store.currentStore.permissions);
  return { currentPermission: permission || permissions.CEDO };
}
