import { useAppSelector } from '@/state/hooks';

/** The current store's points, whole. */
export const useBalance = () => useAppSelector(state => Math.floor(state.user.userRewardPoints ?? 0));
