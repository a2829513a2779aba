import type { CustomAddress, Store } from '@/features/session/types';
import type { Id } from '@/pricing/products/types';

import { type AddressChoice, findSelectedAddressData } from './rewardAddress';

export interface BuyerAddress extends CustomAddress {
  taxAreaCode?: string | null;
}

export interface Buyer {
  userIdMobile?: string;
  fullName?: string | null;
}

/** A reward order as the order service returns it for its number. */
export interface RewardOrderDetail {
  orderNumber?: Id;
  orderDate?: string;
  orderDateTime?: string;
  customerAddress?: (BuyerAddress & { customerName?: string | null; IDNumber?: string | null }) | null;
}

type MaybeAddress = BuyerAddress | null | undefined;
type MaybeStore = Partial<Store> | undefined;

/** The fallback stands in for a missing address, never for one of its missing values. */
export const addressValue = (key: keyof BuyerAddress, primary: MaybeAddress, fallback?: MaybeAddress) =>
  String((primary ?? fallback)?.[key] ?? '').trim();

export const getFullName = (address: MaybeAddress, store: MaybeStore, order?: RewardOrderDetail, user?: Buyer | null) =>
  address?.name ?? store?.companyName ?? order?.customerAddress?.customerName ?? user?.fullName;

export const getAddressLine = (address: MaybeAddress, store: MaybeStore) =>
  (['addressLine1', 'addressLine2'] as const)
    .map(key => addressValue(key, address, store?.addresses))
    .filter(Boolean)
    .join('\n');

export const getTaxNumber = (store: MaybeStore) => store?.taxId ?? store?.VATNumber;

/** Who buys, for Turkey's order service. Name, address lines and province are the store's, wherever the reward goes. */
export function soldToRequestPayloadZorv(
  choices: readonly AddressChoice<BuyerAddress>[],
  user: Buyer | null | undefined,
  store: Partial<Store>,
  order: RewardOrderDetail = {},
) {
  const chosen = findSelectedAddressData(choices, true);
  return {
    ...chosen,
    phoneNumber: user?.userIdMobile,
    fullName: getFullName(undefined, store, order, user),
    addressLine: getAddressLine(undefined, store),
    taxNo: getTaxNumber(store),
    customerId: store.storeId,
    companyName: store.companyName,
    subProvince: addressValue('province', store.addresses) || addressValue('province', order.customerAddress),
    city: chosen?.city || store.addresses?.city,
  };
}

export type RewardSoldTo = ReturnType<typeof soldToRequestPayloadZorv>;
