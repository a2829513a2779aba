import { responseStatus } from '@/config/codes/responseStatus';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';

export type CodeWindow = 'code' | 'locked' | 'failure';

/** The window that follows a request for a code; none after a refused session, which says nothing about the entry. */
export async function windowAfter(request: Promise<CodeCheckResult>): Promise<CodeWindow | undefined> {
  const result = await request;
  if (result === responseStatus.ACCESS_TOKEN_EXPIRED_CODE_118) return undefined;
  if (result === true) return 'code';
  return result === responseStatus.LOCKED_OTP_VERIFICATION ? 'locked' : 'failure';
}

/** What stays open when the code dialog says that it has closed, which it also does when it first shows. */
export const withoutCodeDialog = <Window extends string>(open: Window | undefined) =>
  open === 'code' || open === 'locked' ? undefined : open;
