import { responseStatus } from '@/config/codes/responseStatus';
import { constants } from '@/config/constants/account';
import { passwordRegex, specialCharacterPasswordRegex, usernameContainsValidation } from '@/config/fields/validation';

interface Rules {
  /** The phone number or the name in front of its "@" may not be in the password. */
  userId: string;
  needsSpecialCharacter: boolean;
  missing: string;
}

/** What is wrong with a new password: a message, or the marker that the checklist below the field says it; else true. */
export function passwordFault(password: string, { userId, needsSpecialCharacter, missing }: Rules): string | true {
  if (!password) return missing;
  const pattern = needsSpecialCharacter ? specialCharacterPasswordRegex : passwordRegex;
  return pattern.test(password) ? usernameContainsValidation(password, userId) : constants.validateErrorPassword;
}

/** Business codes of passwords that the back end does not take, with what the user is told. */
export const passwordRefusals: Readonly<
  Partial<Record<string, 'Error_title_128' | 'Error_title_129' | 'Error_title_132'>>
> = {
  [responseStatus.COMMONLY_USED_PASSWORD]: 'Error_title_128',
  [responseStatus.PASSWORD_USED_BEFORE]: 'Error_title_129',
  [responseStatus.PASSWORD_CANNOT_BE_CURRENT_PASSWORD]: 'Error_title_129',
  [responseStatus.RECENTLY_USED_PASSWORD]: 'Error_title_132',
};
