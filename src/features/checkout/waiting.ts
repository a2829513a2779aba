import { inTime } from '@/utils/inTime';

/** Resolves when the work has ended, however it did, or when the time is up. */
export const atMost = (milliseconds: number, work: Promise<unknown>): Promise<unknown> =>
  inTime(work, milliseconds).catch(() => undefined);
