/*
 * Tells whether an order needs a delivery address and builds the options to choose it from.
 * Exactly one option is selected at any time: the user's when it exists and was chosen, the
 * store's in all other cases.
 */
import { RewardsType, VisaRewardType } from '@/config/codes/rewardTypes';
import { AddressTypes } from '@/config/constants/orders';
import type { CardFormat, RewardAddressOption } from '@/features/rewardOrders/types';
import { getAddress } from '@/features/session/account/customer';
import type { CustomAddress, Store } from '@/features/session/types';
import type { Translations } from '@/translations/useTranslation';

export function needsAddress(kind: string | null, format: CardFormat | undefined, isTurkey: boolean): boolean {
  if (isTurkey) return true;
  // A format that is not chosen yet is undefined, so no address is asked for until physical is
  // picked.
  if (kind === RewardsType.VisaCards) return format === VisaRewardType.physical;
  return kind === RewardsType.TangibleProducts || kind === RewardsType.DalveroVoucher;
}

/**
 * Position 0 marks the preferred address, wherever it stands in the array; a null or undefined
 * list gives undefined.
 */
export const preferredAddress = (addresses: readonly CustomAddress[] | null | undefined) =>
  Array.isArray(addresses) ? addresses.find(address => address?.position === 0) : undefined;

interface Places {
  fullName: string | null;
  store: Partial<Store>;
  preferred: CustomAddress | undefined;
  chosen: RewardAddressOption['id'];
  canEdit: boolean;
}

/** The store's own address, and the user's where there is one. */
export function addressOptions(
  { fullName, store, preferred, chosen, canEdit }: Places,
  texts: Translations['PlaceRewardOrderViewTranslation'],
): RewardAddressOption[] {
  // A remembered choice of an address that is gone falls back to the store's.
  const isPreferredChosen = !!preferred && chosen === AddressTypes.PreferredAddress;
  const editTitle = texts.RewardOrderSummary_edit_address;
  // Carries no `data`, unlike the other option: whoever reads it must take the address from the
  // store.
  const own: RewardAddressOption = {
    id: AddressTypes.DefaultAddress,
    isDefault: true,
    heading: fullName ?? '',
    disableText: texts.RewardOrderSummary_default_store_address,
    content: getAddress(store.addresses, store.postalCode, ', '),
    isSelected: !isPreferredChosen,
    isEdit: false,
    editTitle,
  };
  if (!preferred) return [own];
  return [
    own,
    {
      id: AddressTypes.PreferredAddress,
      isDefault: false,
      heading: preferred.name ?? '',
      disableText: texts.RewardOrderSummary_custom_address,
      content: getAddress(preferred, preferred.postalCode, ', '),
      isSelected: isPreferredChosen,
      isEdit: canEdit,
      editTitle,
      data: preferred,
    },
  ];
}
