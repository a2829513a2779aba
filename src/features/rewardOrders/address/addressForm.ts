/*
 * Translates between a stored address and the values of its form, and checks what is typed.
 * formValuesOf fills the form, addressChecks judges each field, and customAddressOf builds the
 * address to send. A place may be text or a list entry, and idOf brings both to one text on the
 * way out.
 */
import { charactersNotAllowedValidation, onlyNumberRegex } from '@/config/fields/validation';
import type { LocationEntry } from '@/features/rewards/types';
import type { CustomAddress } from '@/features/session/types';
import type { useValidation } from '@/hooks/forms/useValidation';
import { getMessageFromTemplate } from '@/utils/texts';

/**
 * The one list of levels: the type below and the form's place fields derive from it, so a new
 * level also needs a line in formValuesOf, customAddressOf and addressChecks.
 */
export const placeLevels = ['city', 'province', 'district'] as const;

export type PlaceLevel = (typeof placeLevels)[number];

/** Typed, or in Turkey chosen from a list. */
type Place = string | LocationEntry | null;

export interface AddressFormValues extends Record<PlaceLevel, Place> {
  name: string;
  /**
   * Stays an empty text where the market asks for none; its check then passes.
   */
  socialId: string;
  phone: string;
  addressLine: string;
  buildingNumber: string;
  postalCode: string;
}

/**
 * Null and undefined become an empty text, while 0 stays "0", since only missing values are
 * replaced.
 */
const text = (value: string | number | null | undefined) => String(value ?? '');

/** Places that are chosen from a list stay open until their lists are there. */
export function formValuesOf(address: CustomAddress = {}, hasLists = false): AddressFormValues {
  // With lists all three levels start as null, even if the address has a name for them: a bare
  // name is not a list entry, and null makes the required check ask for a choice.
  const place = (level: PlaceLevel) => (hasLists ? null : text(address[level]));
  return {
    name: text(address.name),
    socialId: text(address.socialId),
    phone: text(address.phoneNumber),
    addressLine: text(address.addressLine1),
    buildingNumber: text(address.buildingNumber),
    city: place('city'),
    province: place('province'),
    district: place('district'),
    postalCode: text(address.postalCode),
  };
}

/**
 * Typed text passes unchanged, an entry with the id 34 gives "34", and null gives an empty text.
 */
export const idOf = (place: Place) => (typeof place === 'string' ? place : text(place?.id));

/**
 * The three places go through idOf, so a typed name and a chosen id end up in the same text
 * fields.
 */
export const customAddressOf = (values: AddressFormValues, country: string, edited: CustomAddress = {}) => ({
  isdefault: false,
  type: 'shipTo',
  name: values.name,
  buildingNumber: values.buildingNumber,
  addressLine1: values.addressLine,
  addressLine2: null,
  province: idOf(values.province),
  city: idOf(values.city),
  state: null,
  country,
  postalCode: values.postalCode,
  taxAreaCode: null,
  phoneNumber: values.phone,
  district: idOf(values.district),
  socialId: values.socialId,
  ...(Object.keys(edited).length > 0 && { position: 0 }),
});

/**
 * True lets the value pass; a text refuses it and is the message to show.
 */
type Check = (value: string) => string | true;

/** Each answers true, or what is wrong. Without a length the market asks for no social id. */
export function addressChecks(
  messages: ReturnType<typeof useValidation>['ValidationMessage'],
  forbidden: string,
  socialIdLength: number | undefined,
): Record<keyof AddressFormValues, Check> {
  // An empty value gets the message at once, and further runs only on a value that is there. A
  // chosen entry counts as present, null as missing; a single space counts as present too.
  const required =
    (message: string, further: Check = () => true): Check =>
    value =>
      value ? further(value) : message;
  // Filled in once for all calls of the name check, with the forbidden characters in place of the
  // symbol.
  const notAllowed = getMessageFromTemplate(messages.Error_Characters_Not_Allowed, { symbol: forbidden });
  return {
    name: required(messages.nameRequired, name => charactersNotAllowedValidation(name, forbidden, notAllowed)),
    socialId: socialIdLength
      ? required(
          messages.idRequired,
          id => (onlyNumberRegex.test(id) && id.length >= socialIdLength) || messages.socialIdNumberRequired,
        )
      : () => true,
    phone: required(messages.phoneRequired, phone => onlyNumberRegex.test(phone) || messages.phoneInvalid),
    addressLine: required(messages.addressLineRequired),
    buildingNumber: required(messages.buildingNumberRequired),
    city: required(messages.cityRequired),
    province: required(messages.provinceRequired),
    district: required(messages.districtRequired),
    postalCode: required(messages.postalCodeRequired),
  };
}
