import { APITimeoutTime } from '@/config/environment';
import { inTime } from '@/utils/inTime';

/** What was sent stands by then: its success waits no longer than this for news of balance, credit or account. */
export const NEWS_WAIT = 5000;

/**
 * For what a user waits for beside the call that counts: whoever awaits it goes on after at most this time, then and
 * after a failure with nothing. The work itself goes on.
 */
export const atMost = <Result>(work: Promise<Result>, milliseconds = APITimeoutTime): Promise<Result | undefined> =>
  inTime(work, milliseconds).catch(() => undefined);
