import type { RootState } from '@/state/types';

/** The discount that the basket is priced with. The promotions forget theirs when the same store is picked again. */
export const welcomePercentOf = ({ productCart }: RootState) => productCart.extraData.welcomeDiscount?.percent ?? 0;
