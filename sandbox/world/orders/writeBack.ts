import type { Market } from '@/config/markets';
import type { prepareWriteBackRequest } from '@/writeback/record/record';

export type Report = ReturnType<typeof prepareWriteBackRequest>;

/** What the write-back service was told about suggested orders. */
export interface WriteBack {
  mode: 'online' | 'offline';
  /** What each item of a list is answered with. Only with 200 it is kept. */
  itemStatus: number;
  /** By message id. */
  reports: Map<string, { report: Report; repeats: number }>;
}

export const createWriteBack = (market: Market): WriteBack => ({
  mode: market === 'Turkey' ? 'offline' : 'online',
  itemStatus: 200,
  reports: new Map(),
});
