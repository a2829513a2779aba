import { responseStatus } from '@/config/codes/responseStatus';
import type { CodeCheckResult } from '@/features/session/verification/codeCheckResult';

export type CodeWindow = 'code' | 'locked' | 'failure';

/** The loader's window has to be gone before that of a failure can open. */
const failurePause = 500;

/** The window that follows a request for a code. Resolves when it may open. */
export async function windowAfter(request: Promise<CodeCheckResult>): Promise<CodeWindow> {
  const result = await request;
  if (result === true) return 'code';
  if (result === responseStatus.LOCKED_OTP_VERIFICATION) return 'locked';
  await new Promise(resolve => setTimeout(resolve, failurePause));
  return 'failure';
}

/** What stays open when the code dialog says that it has closed, which it also does when it first shows. */
export const withoutCodeDialog = <Window extends string>(open: Window | undefined) =>
  open === 'code' || open === 'locked' ? undefined : open;
