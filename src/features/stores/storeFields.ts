/*
 * Builds the input rules for a store's nickname and for the numbers that identify a new store.
 * Each check is a chain made by inOrder, so the order of its parts decides which message a user
 * sees when several apply. The market's flags and lengths choose the parts, and a part that is
 * switched off stands in the chain as false.
 */
import { cleanTaxId, getSapNumberLength, getTaxIdLength, keyboardTypeForCountry } from '@/config/fields/fieldRules';
import { customerIDRegxValidation, onlyNumberRegex } from '@/config/fields/validation';
import { removeFeatureFromCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { keysForFeatureRemoval } from '@/config/flags/featureTables';
import { type SiteId, siteNumber } from '@/config/markets';
import type { validationTexts } from '@/translations/texts/validation';
import { atLeast, type Check, type FieldRule, inOrder, matching, required } from '@/utils/fieldChecks';

/**
 * Takes the keys from the validation texts but widens the values to string, so that texts in
 * another language fit too.
 */
type Messages = Readonly<Record<keyof typeof validationTexts, string>>;

/** The name that a store has already is refused without a word. The others' nicknames are given in lower case. */
export const nickNameCheck = (nickName: string, otherNicknames: readonly string[], messages: Messages): Check =>
  inOrder(
    value => value.trim() !== '' || messages.storeNicknameRequired,
    value => value !== nickName || '',
    value => !otherNicknames.includes(value.toLowerCase()) || messages.store_nickname_exists_error,
  );

/** The two numbers by which a further store is added. */
export function newStoreRules(siteId: SiteId, messages: Messages, isCustomerID = false) {
  const flags = useFeatureFlags(siteId);
  const cnpgNumberLength = getTaxIdLength(siteNumber(siteId));
  const sapNumberLength = getSapNumberLength(siteNumber(siteId));

  // Emptiness is tested first, then length, then characters. With a length of 10, "123456789" is
  // reported as too short, not as malformed. The isCustomerID argument matters only where the
  // market does not insist on digits.
  const personalId: FieldRule = {
    length: cnpgNumberLength,
    keyboardType: keyboardTypeForCountry(flags.customerInputType),
    autoCapitalize: 'characters',
    clean: cleanTaxId(siteId),
    check: inOrder(
      required(messages.personalIdRequired),
      removeFeatureFromCountry(keysForFeatureRemoval.ShowTaxIdLengthValidation, siteId) &&
        atLeast(cnpgNumberLength, messages.vatNoInvalidLength),
      flags.cnpgNumberOnlyValidation
        ? matching(onlyNumberRegex, messages.personalIdInvalid)
        : matching(customerIDRegxValidation(isCustomerID, false), messages.codeInvalid),
    ),
  };
  // One flag governs both later checks: where it is off, any number that is not empty passes, even
  // "B". The numeric keyboard is set in either case and is no substitute for the digit check,
  // since text can also be pasted.
  const sapNumber: FieldRule = {
    length: sapNumberLength,
    keyboardType: 'numeric',
    check: inOrder(
      required(messages.sapNumberRequired),
      flags.sapNumberMinLengthOnlyValidation && atLeast(sapNumberLength, messages.sapInvalidLength),
      flags.sapNumberMinLengthOnlyValidation && matching(onlyNumberRegex, messages.sapNumberInvalid),
    ),
  };
  return { personalId, sapNumber };
}
