import { GetTotal } from '@/utils/decimals';

import type { CartProduct } from './types';

/** What certain lines cost, such as those of the categories that earn points. */
export const GetCategoryProductPrice = (lines: readonly CartProduct[] | null | undefined) =>
  lines ? GetTotal(lines, 'derivedNetPrice') : undefined;
