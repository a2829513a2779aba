import { selectBalance } from '@/features/rewards/bag/selectors';
import { useAppSelector } from '@/state/hooks';

/** The current store's points, whole. */
export const useBalance = () => useAppSelector(selectBalance);
