import { getGlobal } from '@/writeback/globals';

import { getValidUrl } from './endpoints';
import { generateModeQuestion } from './mutations';
import { post } from './post';
import { utcNow } from './utcNow';

/** Records are queued in this mode, and sent at once in any other. */
export const offline = 'offline';

/** Asks the service for a market's mode. No answer counts as "offline": no record is dropped for want of one. */
export async function getOfflineModeTableData(sector: string, market: string): Promise<string> {
  const address = getValidUrl({ sector }, market, getGlobal('env'));
  if (!sector || !market || !address) return 'Sector, market or environment missing';
  const token = getGlobal('authToken');
  if (!token) return offline;
  const answer = await post(address, generateModeQuestion(market, sector, utcNow().slice(0, -3)), token);
  const mode = answer.ok && answer.data.getOfflineStatus;
  return mode && typeof mode === 'string' ? mode : offline;
}
