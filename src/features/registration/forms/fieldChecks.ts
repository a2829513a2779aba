/*
 * Builds the rules for the two input fields of a registration's first step, one pair for markets
 * that start with the shop's numbers and one for those that start with the phone. A rule joins
 * length, keyboard and clean-up with a `check` that gives `true` or a message. Site tables supply
 * the lengths, and feature flags decide which checks take part. The checks are listed from
 * presence over length to characters, and the first fault is the one that is told. An empty
 * message still refuses the value, just without words.
 */
import {
  cleanTaxId,
  getSapNumberLength,
  getTaxIdLength,
  InvoiceNumberLength,
  keyboardTypeForCountry,
  PhoneNumberLengths,
  VatMinNumberLengths,
  VatNumberLengths,
} from '@/config/fields/fieldRules';
import { alphaNumericRegex, customerIDRegxValidation, onlyNumberRegex } from '@/config/fields/validation';
import { addFeatureForCountry, removeFeatureFromCountry, useFeatureFlags } from '@/config/flags/featureFlags';
import { keysForFeatureAddition, keysForFeatureRemoval } from '@/config/flags/featureTables';
import { type SiteId, siteNumber } from '@/config/markets';
import { faultOfTenDigitsFromNine } from '@/features/codes/phoneFault';
import type { validationTexts } from '@/translations/texts/validation';
import { atLeast, type FieldRule, inOrder, matching, required } from '@/utils/fieldChecks';

type Messages = Readonly<Record<keyof typeof validationTexts, string>>;

/** The two fields of a registration that starts with the shop's numbers. */
export function identityRules(siteId: SiteId, messages: Messages) {
  const site = siteNumber(siteId);
  const flags = useFeatureFlags(siteId);
  const longest = getTaxIdLength(site);
  // Stays undefined where the flag is off, so such a market brings no minimum of its own to the
  // checks below.
  const vatMinimum = flags.vatFeatureForCountry ? VatMinNumberLengths[site] : undefined;
  // Chooses what `atLeast` demands of the tax id: the full length, or merely the market's minimum.
  const isWhole = removeFeatureFromCountry(keysForFeatureRemoval.ShowTaxIdLengthValidation, siteId);
  const { vatNoInvalidLength: wrongLength } = messages;

  // With `isValidateExactLength` just two lengths pass, the minimum and the longest. In Argentina
  // 7 characters are accepted and 8 are refused, although 8 is above the minimum.
  const personalId: FieldRule = {
    length: longest,
    keyboardType: keyboardTypeForCountry(flags.customerInputType),
    autoCapitalize: 'characters',
    clean: cleanTaxId(siteId),
    check: inOrder(
      required(messages.personalIdRequired),
      atLeast(isWhole ? longest : vatMinimum, wrongLength),
      flags.cnpgNumberOnlyValidation
        ? matching(onlyNumberRegex, messages.personalIdInvalid)
        : matching(customerIDRegxValidation(flags.isCustomerID, false), messages.codeInvalid),
      flags.isValidateExactLength && (({ length }) => length === vatMinimum || length === longest || wrongLength),
    ),
  };
  // Without its flag the number merely has to be present, so Colombia accepts even "x". With it,
  // length is tested before digits: in the Dominican Republic nine digits are too short, and nine
  // digits with a letter have the length but fail as not numeric.
  const sapNumber: FieldRule = {
    length: getSapNumberLength(site),
    keyboardType: 'numeric',
    check: inOrder(
      required(messages.sapNumberRequired),
      flags.sapNumberMinLengthOnlyValidation &&
        inOrder(
          atLeast(getSapNumberLength(site), messages.sapInvalidLength),
          matching(onlyNumberRegex, messages.sapNumberInvalid),
        ),
    ),
  };
  // Too short and wrongly written give the same message. For Thailand eleven digits fail by
  // length, and twelve characters with a hyphen fail by pattern.
  const invoiceNumber: FieldRule = {
    length: InvoiceNumberLength[site],
    keyboardType: 'default',
    autoCapitalize: 'characters',
    check: inOrder(
      required(messages.invoiceNumberRequired),
      atLeast(InvoiceNumberLength[site], messages.invoiceInvalid),
      matching(alphaNumericRegex, messages.invoiceInvalid),
    ),
  };
  // Markets that know their shops by customer id ask for an invoice number as the second field,
  // the others for the SAP number.
  return { personalId, second: flags.isCustomerID ? invoiceNumber : sapNumber };
}

/** The two fields of one that starts with the phone. */
export function phoneFirstRules(siteId: SiteId, messages: Messages) {
  const site = siteNumber(siteId);
  const flags = useFeatureFlags(siteId);
  const { registration_VATNumberLength, registration_PhoneNumberLength } = keysForFeatureAddition;
  // Both lengths stay undefined unless the market has the feature, even if the table holds a
  // number for it.
  const idLength = addFeatureForCountry(registration_VATNumberLength, siteId) ? VatNumberLengths[site] : undefined;
  const digits = addFeatureForCountry(registration_PhoneNumberLength, siteId) ? PhoneNumberLengths[site] : undefined;
  const isNumeric = flags.registration_VATNumberKeyboardType;

  // Too short an id has a text only where the VAT flag is on. Spain refuses the eight characters
  // of "B2840909" with an empty message, while Turkey tells the user that nine digits are too few.
  const id: FieldRule = {
    length: idLength,
    keyboardType: isNumeric ? 'numeric' : 'default',
    autoCapitalize: 'characters',
    clean: cleanTaxId(siteId),
    check: inOrder(
      required(messages.personalIdRequired),
      flags.vatFeatureForCountry
        ? atLeast(VatMinNumberLengths[site], messages.vatNoInvalidLength)
        : atLeast(idLength, ''),
      matching(customerIDRegxValidation(flags.isCustomerID, isNumeric), messages.codeInvalid),
    ),
  };
  // Markets whose numbers have ten digits from 9 on leave everything but presence to
  // `faultOfTenDigitsFromNine`, which tells a wrong start, a wrong length and both at once apart.
  const phoneNumber: FieldRule = {
    length: digits,
    keyboardType: 'numeric',
    check: flags.isPhoneNumberStartWith9AndLength10Digit
      ? inOrder(required(''), value => faultOfTenDigitsFromNine(value, messages))
      : inOrder(
          required(messages.sapNumberRequired),
          atLeast(digits, ''),
          matching(onlyNumberRegex, messages.codeInvalid),
        ),
  };
  return { id, phoneNumber };
}
