/*
 * Builds the request bodies for checking a shop, its phone or an id and phone pair, and for
 * searching stores. Flags of the site choose the field names, in which `erpId` and `erpID` are
 * different keys. The result of `identityRequest` is the input of `phoneRequest`, so the two must
 * agree on the spelling.
 */
import { OtpTypes } from '@/config/codes/loginVocabulary';
import { multiStoreIdentification } from '@/config/fields/fieldRules';
import { useFeatureFlags } from '@/config/flags/featureFlags';
import type { SiteId } from '@/config/markets';
import type { IdentityValues, PhoneFirstValues } from '@/features/registration/types';
import type { ValidateUserProfileRequest } from '@/features/session/types';

// Each market's back end wants its own spelling of these fields.

export function identityRequest(siteId: SiteId, values: IdentityValues): ValidateUserProfileRequest {
  const { isChile, isCustomerID } = useFeatureFlags(siteId);
  // Chile has the `isCustomerID` flag too, yet sends the tax id and SAP number, hence the
  // exclusion.
  return isCustomerID && !isChile
    ? { erpID: values.personalId, invoiceNumber: values.invoiceNumber }
    : { taxId: values.personalId, erpId: values.sapNumber };
}

/** For the phone of a shop whose `identity` request was accepted. */
export function phoneRequest(
  siteId: SiteId,
  { taxId, erpId, erpID }: ValidateUserProfileRequest,
  phone: string,
  suffix: string,
): ValidateUserProfileRequest {
  const { isChile, isCustomerID, validateProfileWithVAT } = useFeatureFlags(siteId);
  const user = { userIdType: OtpTypes.PHONE, userId: phone + suffix };
  // Must come before the `isCustomerID` test, which Chile would also pass: its identity request
  // holds `erpId`, so `erpID` would be undefined there.
  if (isChile) return { ...user, erpID: erpId, taxId, phoneNumber: phone };
  if (isCustomerID) return { ...user, erpID };
  return validateProfileWithVAT ? { ...user, taxId, erpId } : { ...user, mobileNumber: phone, erpID: erpId };
}

export function phoneFirstRequest(
  siteId: SiteId,
  { id, phoneNumber }: PhoneFirstValues,
  suffix: string,
): ValidateUserProfileRequest {
  const user = { userIdType: OtpTypes.PHONE, userId: phoneNumber + suffix, mobileNumber: phoneNumber };
  // The same id travels as `erpID` or as `taxID`, depending on the flag.
  return useFeatureFlags(siteId).isCustomerID ? { ...user, erpID: id } : { ...user, taxID: id };
}

export const storeSearch = (siteId: SiteId, taxId: string, mobile: string) => ({
  taxId,
  mobile,
  type: multiStoreIdentification(siteId),
  isCountryDO: useFeatureFlags(siteId).isDominicanRepublic,
});
