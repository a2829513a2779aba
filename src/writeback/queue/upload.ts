import { createQueue } from '@/platform/createQueue';
import { network } from '@/platform/network';
import { accessToken } from '@/state/storage/accessToken';
import { isRecord } from '@/utils/isRecord';
import { getGlobal } from '@/writeback/globals';
import { getConfigData, getValidUrl } from '@/writeback/service/endpoints';
import { generateMutationForUseCases } from '@/writeback/service/mutations';
import { post } from '@/writeback/service/post';

import { deleteRecord, updateFailedCount, updateProcessingStatusById } from './offlineDb';
import { type PassKind, prepareDataToSync, type SyncSelection } from './queue';

const batchSize = 5;
const pauseAfterPass = 4000;

/** The one lock: the selection of the pass that holds it. */
let syncInstancStart: SyncSelection | undefined;

/** The status code of each row, by position; nothing when the whole call failed. */
async function apiCallForBulkUpdate({ data, useCase }: SyncSelection, token: string | null) {
  const records = data.map(({ ingestObj }) => ingestObj);
  const address = getValidUrl(records[0] ?? {}, getGlobal('market'), getGlobal('env'));
  const answer = address ? await post(address, generateMutationForUseCases(records, useCase), token) : undefined;
  if (!answer?.ok || answer.errors) return undefined;
  const items = answer.data[useCase.operation];
  return Array.isArray(items) ? items.map((item: unknown) => (isRecord(item) ? String(item.statusCode) : '')) : [];
}

async function sendBatch(batch: SyncSelection, token: string | null) {
  const ids = batch.data.map(({ id }) => id);
  await updateProcessingStatusById('processing', ids);
  const codes = await apiCallForBulkUpdate(batch, token);
  // A record that the service refuses as malformed would be refused again. One without a code just goes again.
  const answered = codes ? ids.slice(0, codes.length) : ids;
  const settled = answered.filter((_, place) => codes?.[place] === '200' || codes?.[place] === '400');
  await deleteRecord(settled);
  await updateFailedCount(answered);
  await updateProcessingStatusById('processed', ids);
}

async function processSync(kind: PassKind, selection: SyncSelection, token: string | null) {
  syncInstancStart = selection;
  const release = () => {
    if (syncInstancStart === selection) syncInstancStart = undefined;
  };
  for (let first = 0; first < selection.data.length; first += batchSize) {
    await sendBatch({ ...selection, data: selection.data.slice(first, first + batchSize) }, token);
  }
  if (kind === 'retry') release();
  setTimeout(() => {
    release();
    recheckWritebacks();
  }, pauseAfterPass);
}

/** One look at the queue at a time, so that no selection is older than the last pass. */
const inTurn = createQueue();

/** Resolves when the pass has started, or found no reason to. */
const startPass = (kind: PassKind) =>
  inTurn(async () => {
    const isLocked = syncInstancStart !== undefined;
    if (isLocked && kind === 'main') return;
    const selection = await prepareDataToSync(kind);
    if (isLocked || selection.data.length === 0 || !(await network.isConnected())) return;
    const token = accessToken.get();
    if (getGlobal('xapiKey') && (token || !getConfigData().hasUser)) processSync(kind, selection, token);
  }).catch(() => {});

/** Sends the rows that have not failed often. */
export const recheckWritebacks = () => startPass('main');

/** Sends the others, and removes those that have waited too long, also without a connection. */
export const retryProcess = () => startPass('retry');

export const isUploading = () => syncInstancStart !== undefined;
