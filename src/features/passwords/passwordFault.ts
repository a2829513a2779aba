import { constants } from '@/config/constants/account';
import { passwordRegex, specialCharacterPasswordRegex, usernameContainsValidation } from '@/config/validation';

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
