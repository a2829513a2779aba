/*
 * Builds the list of addresses a reward can be sent to and keeps track of which one is chosen. The
 * account, the current store and the last address save feed the list, and the caller's last choice
 * can set the start. Pressing a card replaces the choice, while editing opens the address screen
 * with parentParams passed along.
 */
import { useContext, useState } from 'react';

import { AddressTypes } from '@/config/constants/orders';
import { views } from '@/config/routes/views';
import { addressOptions, preferredAddress } from '@/features/rewardOrders/order/addressOptions';
import type { AddressParams, RewardAddressOption } from '@/features/rewardOrders/types';
import { useUser } from '@/features/session/hooks/useUser';
import { GetDefaultStore } from '@/features/session/stores/storeList';
import { CommonContext } from '@/hooks/CommonContext';
import { useFeatureFlagHook } from '@/hooks/flags/useFeatureFlagHook';
import { useTranslate } from '@/hooks/formats/useTranslate';
import { useNavigate } from '@/hooks/navigation/useNavigate';
import { useAppSelector } from '@/state/hooks';

const { DefaultAddress, PreferredAddress } = AddressTypes;

/** Where the reward may go. The user's own address is chosen at first and after each save, not when the account reloads. */
export function useDeliveryAddresses(
  isNeeded: boolean,
  parentParams: AddressParams['parentParams'],
  lastChoice: RewardAddressOption['id'] | undefined,
) {
  const { RedirectToView } = useNavigate();
  const { PlaceRewardOrderViewTranslation: texts } = useTranslate();
  const canEdit = !!useFeatureFlagHook().YourRewards_AddANewAddress;
  const user = useUser().getUserDetail();
  const store = useAppSelector(state => state.store.currentStore);
  const hasDefaultStore = useAppSelector(state => !!GetDefaultStore(state.store.allStores));
  const lastSave = useContext(CommonContext).commonData[views.addEditCustomAddress];
  const preferred = preferredAddress(user?.customAddresses);

  // Each choice remembers the save that was current when it was made, so that a later save can be
  // told from a mere reload of the account.
  const [choice, setChoice] = useState<{ id: RewardAddressOption['id']; lastSave: typeof lastSave }>({
    id: lastChoice ?? (preferred ? PreferredAddress : DefaultAddress),
    lastSave,
  });
  // Say DefaultAddress was picked under save A. Once save B is there the two differ and
  // PreferredAddress counts, until the next press stores a choice together with B.
  const chosen = choice.lastSave === lastSave ? choice.id : PreferredAddress;
  // Without a need, a user or a default store the list is empty, and then canAddAddress is false
  // as well.
  const addresses =
    isNeeded && user && hasDefaultStore
      ? addressOptions({ fullName: user.fullName, store, preferred, chosen, canEdit }, texts)
      : [];

  return {
    addresses,
    canAddAddress: canEdit && addresses.length === 1,
    onPressAddressRadioCard: ({ id }: RewardAddressOption) => setChoice({ id, lastSave }),
    onPressEditOfAddress: (address?: AddressParams['address']) =>
      RedirectToView(views.addEditCustomAddress, { address, parentParams }),
  };
}
