import { TARGET_ORDER_TYPE } from '@/config/codes/orderVocabulary';
import type { TargetModel } from '@/pricing/targets/types';

import type { Wording } from './wording';

/** The first stands before the end date, a second one in a row of its own. */
export function orderTypeTags(
  { orderTypes, isPlatformOnly }: Pick<TargetModel, 'orderTypes' | 'isPlatformOnly'>,
  texts: Wording['texts'],
): string[] {
  const types = (orderTypes ?? []).map(type => type.toLowerCase());
  const channel = types.includes(TARGET_ORDER_TYPE.OFFLINE)
    ? texts.Target_OrderTypeTag_Text_Hybrid
    : texts.Target_OrderTypeTag_Text_Online;
  return [
    types.includes(TARGET_ORDER_TYPE.ONLINE) ? channel : '',
    isPlatformOnly ? texts.Target_OrderTypeTag_Text_PlatformName : '',
  ].filter(Boolean);
}
