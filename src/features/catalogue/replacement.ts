import type { Outcome } from '@/api/outcome';

/** For a load beside what stands, with which the basket may be priced. */
export interface Replacement {
  /** What stands goes only when something newer has come, and this allows it. */
  mayReplace?: () => boolean;
}

export const isKept = ({ mayReplace }: Replacement, answer: Outcome<unknown>): boolean =>
  mayReplace !== undefined && !(answer.ok && mayReplace());
