import type { User } from '@sandbox/world/session/users';

import { responseStatus } from '@/config/codes/responseStatus';

const common = new Set(['Password1', 'Password123', 'Qwerty123']);

function faultOf({ password, formerPasswords }: User, next: string): string | undefined {
  if (next === password) return responseStatus.PASSWORD_CANNOT_BE_CURRENT_PASSWORD;
  if (next === formerPasswords[0]) return responseStatus.RECENTLY_USED_PASSWORD;
  if (formerPasswords.includes(next)) return responseStatus.PASSWORD_USED_BEFORE;
  return common.has(next) ? responseStatus.COMMONLY_USED_PASSWORD : undefined;
}

/** Gives the business code of what is wrong with the new password, and nothing when it holds from now on. */
export function changePassword(user: User, next: string): string | undefined {
  const fault = faultOf(user, next);
  if (fault) return fault;
  user.formerPasswords.unshift(user.password);
  user.password = next;
  return undefined;
}
