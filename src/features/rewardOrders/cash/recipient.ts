import type { Beneficiary } from '@/state/storage/StorageService';

interface Recipients {
  isOtherChosen: boolean;
  /** The sign-in number. */
  userPhone: string;
  /** Each only while its card is shown. */
  alternateNumber?: string;
  beneficiary?: Beneficiary;
}

/** Who gets the cash, and the number that the code's text names. While the other card is gone it is the user. */
export function recipientOf({ isOtherChosen, userPhone, alternateNumber, beneficiary }: Recipients) {
  if (isOtherChosen && beneficiary) {
    return { isOther: true, phone: beneficiary.beneficiaryPhone, namedPhone: userPhone, beneficiary };
  }
  const other = isOtherChosen && alternateNumber;
  return { isOther: !!other, phone: other || userPhone, namedPhone: other || userPhone, beneficiary: null };
}
