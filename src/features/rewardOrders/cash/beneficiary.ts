import { soon } from '@/api/clients/endpoints';
import type { RequestConfig } from '@/api/types';
import { onlyAlphabetAndSpaceRegex, onlyNumberRegex } from '@/config/fields/validation';
import { UpdateAlternateNumberAction } from '@/features/session/account/account';
import type { useValidation } from '@/hooks/forms/useValidation';
import { type Beneficiary, StorageService } from '@/state/storage/StorageService';

/** One for the device. Its copy outlives a removal, so that this can be undone. */
export const storedBeneficiary = {
  read: () => StorageService.getLocalItem('beneficiaryDetail'),
  readCopy: () => StorageService.getLocalItem('beneficiaryDetailBackUp'),
  remove: () => StorageService.removeLocalItem('beneficiaryDetail'),
  /** A record that is brought back belongs to the same account as before. */
  save: (beneficiary: Beneficiary, accountId?: string) =>
    Promise.all([
      StorageService.setLocalItem('beneficiaryDetail', beneficiary),
      StorageService.setLocalItem('beneficiaryDetailBackUp', beneficiary),
      StorageService.setLocalItem('beneficiaryAccount', accountId),
    ]),
};

/** Tells the account the recipient's number. The device's record holds whatever comes of it: nobody waits long for that. */
export const tellAccountAction = (request: { alternateMobile?: string | null }, config: RequestConfig) =>
  UpdateAlternateNumberAction(request, soon(config));

/** Each answers true, or what is wrong. */
export const beneficiaryChecks = (
  messages: ReturnType<typeof useValidation>['ValidationMessage'],
  phoneLength: number | undefined,
) => ({
  mobile(mobile: string) {
    if (!mobile) return messages.Reward_Beneficiary_Phone_Number_Required_Validation_Msg;
    const fits = onlyNumberRegex.test(mobile) && mobile.length === (phoneLength ?? mobile.length);
    return fits || messages.Reward_Beneficiary_Wrong_Phone_Format_Validation_Msg;
  },
  name: (name: string) => onlyAlphabetAndSpaceRegex.test(name) || messages.Reward_Beneficiary_Name_Validation_Msg,
  taxID(id: string) {
    if (!id) return messages.Reward_Beneficiary_Tax_ID_Number_Required_Validation_Msg;
    return onlyNumberRegex.test(id) || messages.Reward_Beneficiary_Tax_ID_Wrong_Format_Validation_Msg;
  },
});
