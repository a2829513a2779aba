import { RewardsType, VisaRewardType } from '@/config/codes/rewardTypes';
import { GetDate } from '@/utils/dates';

/** A row of the address choice. Phones keep the address under `data` and mark the row `isSelected`. */
export interface AddressChoice<Address extends object> {
  data?: Address;
  isSelected?: boolean;
  selected?: boolean;
  /** The store's own address, which the back end knows. */
  isDefault?: boolean;
}

/** The address that the user chose instead of the store's own. */
export function findSelectedAddressData<Address extends object>(
  choices: readonly AddressChoice<Address>[],
  isMobile: true,
): Address | undefined;
export function findSelectedAddressData<Address extends object>(
  choices: readonly AddressChoice<Address>[],
  isMobile: boolean,
): Address | AddressChoice<Address> | undefined;
export function findSelectedAddressData<Address extends object>(
  choices: readonly AddressChoice<Address>[],
  isMobile: boolean,
): Address | AddressChoice<Address> | undefined {
  return isMobile
    ? choices.find(choice => choice.isSelected && !choice.isDefault)?.data
    : choices.find(choice => choice.selected && !choice.isDefault);
}

/** The fields that stand beside those of the chosen address. */
interface RewardAddress {
  phoneNumber: string;
  IDNumber?: string;
  DOB?: string | null;
}

interface RewardRecipient<Address extends object> {
  addresses?: readonly AddressChoice<Address>[];
  /** What the form of a payment card asks for. */
  data?: { IDNumber?: string; DOB?: string | Date | null };
  rewardCartType?: string;
  visaRewardType?: string;
  phoneNumber?: string;
  isMobile?: boolean;
}

/** Where a reward order goes; nothing for the store's own address, unless a digital card needs its holder's data. */
export function createAddress<Address extends object>({
  addresses = [],
  data = {},
  rewardCartType,
  visaRewardType,
  phoneNumber = '',
  isMobile = false,
}: RewardRecipient<Address>): RewardAddress | undefined {
  const address = findSelectedAddressData(addresses, isMobile);
  if (rewardCartType === RewardsType.VisaCards && visaRewardType === VisaRewardType.digital) {
    return { ...address, IDNumber: data.IDNumber, DOB: GetDate(data.DOB, 'DD-MMMM-GGGG'), phoneNumber };
  }
  return address && { ...address, phoneNumber };
}
