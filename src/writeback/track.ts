import { getGlobal, setGlobal } from './globals';
import { getOfflineModeDbConfig } from './queue/offlineDb';
import { addNewWriteback } from './queue/queue';
import { recheckWritebacks } from './queue/upload';
import type { WriteBackRecord } from './record/record';
import { checkValidation } from './record/validation';
import { constants, getValidUrl } from './service/endpoints';
import { getOfflineModeTableData, offline } from './service/mode';
import { generateMutationForSingleInsert } from './service/mutations';
import { post, type ServiceAnswer } from './service/post';
import { singleUseCase } from './service/useCases';

/** How the post of the record ended, or a text that says why there was none. */
export type TrackResult = ServiceAnswer | string;

async function trackAnalysis(
  record: WriteBackRecord,
  isLogs: boolean,
  token: string | null,
  market: string,
  env: string,
): Promise<TrackResult> {
  const code = market.toUpperCase();
  if (!constants.has(code)) throw new Error(`The market "${market}" does not report.`);
  // One malformed record would get a whole batch refused.
  const verdict = checkValidation(record);
  if (verdict !== 'verified') return verdict;

  async function enqueue() {
    await addNewWriteback(record, isLogs, code, env);
    await recheckWritebacks();
  }

  const sector = getGlobal('sector');
  const mode = (await getOfflineModeDbConfig(sector, market)) ?? (await getOfflineModeTableData(sector, market));
  if (mode === offline) {
    await enqueue();
    return `processing completed for offline messageId --${JSON.stringify(record.messageId)}`;
  }

  const address = getValidUrl(record, market, env);
  if (!address) return 'Unable to pick url please send valid sector or country code';
  const answer = await post(address, generateMutationForSingleInsert(record, singleUseCase(record)), token);
  if (!answer.ok && answer.status !== 400) await enqueue();
  return answer.ok || isLogs ? answer : '';
}

/** Sends a record at once or through the queue, as the market's mode says. Rejects in a market that does not report. */
export async function track(
  ingestObj: WriteBackRecord,
  xapiKey: string,
  isLogs: boolean,
  authToken: string | null,
  market = 'default',
  env = 'prod',
): Promise<TrackResult> {
  setGlobal({ authToken, xapiKey, market, env });
  if (!['dev', 'qa', 'prod'].includes(env)) return isLogs ? 'please pass correct env' : '';
  return trackAnalysis(ingestObj, isLogs, authToken, market, env);
}
