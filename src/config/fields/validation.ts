import { constants } from '@/config/constants/account';

import { VALID_URL_REGEX } from './patterns';

export const emailRegex = /^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i;

/** Each finds one character of its kind anywhere in a text. */
export const smallCharacterRegex = /[a-z]/;
export const capitalCharacterRegex = /[A-Z]/;
export const numberCharacterRegex = /[0-9]/;
export const specialCharacterRegex = /[!@#$%^&*]/;

export const numberHyphenRegex = /^[a-zA-Z0-9-]{6,12}$/;
export const phoneNumberRegex = /^0\d*$/;
export const alphaNumericRegex = /^[a-zA-Z0-9]+$/;
export const onlyNumberRegex = /^[0-9]+$/;
export const onlyAlphabetAndSpaceRegex = /^[a-zA-Z]{3}[a-zA-Z ]*$/;

/** At least 8 characters, a small letter, a capital one and a digit among them, and no white space. */
export const passwordRegex = /^(?=.*[A-Z])(?=.*[a-z])(?=.*\d)(?!.*\s).{8,}$/;

/** The same, for markets that also ask for a special character. */
export const specialCharacterPasswordRegex = /^(?=.*[A-Z])(?=.*[a-z])(?=.*[!@#$%^&*])(?=.*\d)(?!.*\s).{8,}$/;

type Typed = string | null | undefined;

export const lengthValidation = (text: Typed, minimum: number) => !!text && text.length >= minimum;

export const passwordMatchValidation = (first: Typed, second: Typed) => first === second;

/** A rule for forms: a password may not hold the user's phone number, or the name in front of his mail's "@". */
export function usernameContainsValidation(password: Typed, username: Typed) {
  if (!password || !username) return true;
  const [name = ''] = username.split('@');
  return password.toLowerCase().includes(name.toLowerCase()) ? constants.validateErrorPassword : true;
}

/** A rule for forms: answers the message when the value holds any of the characters, each taken as it is written. */
export function charactersNotAllowedValidation(value: Typed, characters: Typed, message: string) {
  return [...(characters ?? '')].some(character => value?.includes(character)) ? message : true;
}

export const isValidUrlRegx = (text: string) => VALID_URL_REGEX.test(text);

/** The pattern of a customer id; the empty text where a market takes any. */
export function customerIDRegxValidation(lettersAllowed: boolean, digitsOnly: boolean): RegExp | '' {
  if (lettersAllowed) return alphaNumericRegex;
  return digitsOnly ? onlyNumberRegex : '';
}
