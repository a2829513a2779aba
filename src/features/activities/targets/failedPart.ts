import type { Outcome } from '@/api/outcome';
import type { FailedPart } from '@/features/activities/types';

/** What a load that brought no list leaves behind. One that ended without a word leaves its part still to load. */
export function failedPart(answer: Outcome<unknown>): FailedPart | undefined {
  const said = !answer.ok && answer.rejected ? answer.message : answer.data;
  return said ? { hasFailed: true } : undefined;
}
