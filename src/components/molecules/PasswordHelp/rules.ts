/*
 * Holds the checks behind the password checklist as two lists of data, from which rulesOf picks by
 * field. Each rule joins a kind, a text key and a test over what was typed, so the component can
 * draw and judge them in one loop. The order of a list is the order of its lines on the screen.
 */
import { passwordCheckType } from '@/config/constants/account';
import {
  capitalCharacterRegex,
  lengthValidation,
  numberCharacterRegex,
  passwordMatchValidation,
  smallCharacterRegex,
  specialCharacterRegex,
  usernameContainsValidation,
} from '@/config/fields/validation';
import type { useTranslate } from '@/hooks/formats/useTranslate';

/** Which of a form's two fields the checklist stands under. */
export const passwordTypes = { Password: 0, ConfirmPassword: 1 } as const;
export type PasswordType = (typeof passwordTypes)[keyof typeof passwordTypes];

interface Typed {
  value: string;
  username: string | undefined;
  /** What the form's other field holds. */
  password: string;
}

interface Rule {
  /**
   * Must be unique within a list, since the component uses it as the React key. It also finds the
   * length rule by this, to colour the heading.
   */
  kind: (typeof passwordCheckType)[keyof typeof passwordCheckType];
  /**
   * Narrowed to text keys that exist and begin with Authentication_, so a misspelt label fails to
   * compile.
   */
  label: Extract<keyof ReturnType<typeof useTranslate>['Translate'], `Authentication_${string}`>;
  isMet: (typed: Typed) => boolean;
}

const passwordRules: readonly Rule[] = [
  {
    kind: passwordCheckType.Length,
    label: 'Authentication_password_validate_character_length',
    // Eight characters are enough: the tests expect 'Abcdefg1', exactly eight long, to pass.
    isMet: ({ value }) => lengthValidation(value, 8),
  },
  {
    kind: passwordCheckType.LowerCase,
    label: 'Authentication_password_validate_lower_case',
    isMet: ({ value }) => smallCharacterRegex.test(value),
  },
  {
    kind: passwordCheckType.UpperCase,
    label: 'Authentication_password_validate_upper_case',
    isMet: ({ value }) => capitalCharacterRegex.test(value),
  },
  {
    kind: passwordCheckType.Number,
    label: 'Authentication_password_validate_numbers',
    isMet: ({ value }) => numberCharacterRegex.test(value),
  },
  {
    kind: passwordCheckType.SpecialCharacters,
    label: 'Authentication_password_special_character',
    isMet: ({ value }) => specialCharacterRegex.test(value),
  },
  {
    kind: passwordCheckType.Username,
    label: 'Authentication_password_validate_username',
    // Compared with true itself, so any other result counts as a broken rule.
    isMet: ({ value, username }) => usernameContainsValidation(value, username) === true,
  },
];

const confirmationRules: readonly Rule[] = [
  {
    kind: passwordCheckType.Password,
    label: 'Authentication_both_password_match_label',
    isMet: ({ value, password }) => passwordMatchValidation(value, password),
  },
];

/**
 * The confirmation field has its one rule whatever requireSpecialCharacter says. For the first
 * field, true keeps all six rules and false drops one, leaving five.
 */
export function rulesOf(type: PasswordType, requireSpecialCharacter: boolean): readonly Rule[] {
  if (type === passwordTypes.ConfirmPassword) return confirmationRules;
  return passwordRules.filter(({ kind }) => requireSpecialCharacter || kind !== passwordCheckType.SpecialCharacters);
}
