/*
 * Reports the outcome of an order to two receivers, the monitoring and the session recorder, which
 * know the same value by different names. The two exported reporters choose the values for an
 * ordinary and for a reward order, and `note` passes each set on to both. A failed order is
 * reported too, with its message and without order numbers of its own.
 */
import { InstrumentationKeys as keys } from '@/config/codes/instrumentationKeys';
import { useLocalFeatureFlag } from '@/config/flags/featureFlags';
import { customData, setUserData, setUserVarsFS } from '@/state/instrumentation';
import type { RootState } from '@/state/types';
import { harmless } from '@/utils/harmless';

import type { PlaceOrderResult, RewardOrderCheckoutResult } from './types';

/** By the recorder's name for it: the monitoring's name, and the value. */
type Notes = Record<string, [key: string, value: string | number | null | undefined]>;

/**
 * The monitoring gets each value as it is, one at a time. The recorder gets them all in one
 * object, with null and undefined turned into an empty text.
 */
export function note(notes: Notes): void {
  for (const [key, value] of Object.values(notes)) setUserData(key, value);
  setUserVarsFS(Object.fromEntries(Object.entries(notes).map(([name, [, value]]) => [name, value ?? ''])));
}

export const noteOrder = harmless((result: PlaceOrderResult, { order, store }: RootState): void => {
  const placeOrderText: Notes[string] = [keys.PlaceOrderText, result.msg];
  // At a daily limit the message stands in for both order numbers, and nothing further is noted.
  if (!result.success && result.dailyLimit) {
    const { msg } = result;
    note({ placeOrderText, internalOrder: [keys.InternalOrder, msg], externalOrder: [keys.ExternalOrder, msg] });
    return;
  }

  // "123,124" gives 123 as the first number and 124 as the secondary one. A failure gives an empty
  // list, so both are undefined.
  const internal = result.success ? result.internalOrderIds.split(',') : [];
  const external = result.success ? result.externalOrderIds.split(',') : [];
  note({
    placeOrderText,
    internalOrder: [keys.InternalOrder, internal[0]],
    internalOrderSecondary: [keys.InternalOrderSecondary, internal[1]],
    externalOrder: [keys.ExternalOrder, external[0]],
    externalOrderSecondary: [keys.ExternalOrderSecondary, external[1]],
  });
  if (!useLocalFeatureFlag().logsOrderDetailsInAppD) return;

  const { postalCode, location } = store.currentStore;
  // Each warehouse becomes one text of id, type and account code joined by underscores; a store
  // without locations gives an empty text.
  const warehouses = (location ?? []).map(each => [each.locationId, each.locationType, each.accountCode].join('_'));
  note({
    splitRuleId: [customData.SplitRuleId, order.splitRule?.splitDecisionObjId],
    postalCode: [customData.PostalCode, postalCode],
    locationIds: [customData.LocationIds, warehouses.join(',')],
  });
});

/**
 * Only the first internal order is noted. After a failure the message takes the place of its
 * number.
 */
export const noteRewardOrder = harmless(({ success, msg, data }: RewardOrderCheckoutResult) =>
  note({
    placeRewardOrder: [keys.PlaceRewardOrder, msg],
    rewardInternalOrder: [keys.RewardInternalOrder, success ? data.Internal?.[0]?.orderId : msg],
  }),
);
