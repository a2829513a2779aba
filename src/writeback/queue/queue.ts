import dayjs from 'dayjs';
import * as v from 'valibot';

import type { WriteBackRecord } from '@/writeback/record/record';
import { selectUseCaseData } from '@/writeback/service/useCases';

import { decryptWriteback, encryptWriteback } from './encryption';
import { addFn, deleteRecord, getDbData, type Row } from './offlineDb';

/** A row goes from the main passes to the retry passes when it has failed more often. */
const mainFailures = 5;
const daysKept = 7;

export type PassKind = 'main' | 'retry';
export type SyncSelection = Awaited<ReturnType<typeof prepareDataToSync>>;

/** Local time with its offset. Written by the plain library: the app's own dates follow the user's calendar. */
const getCurrentDateTime = () => dayjs().format();

export async function addNewWriteback(
  record: WriteBackRecord,
  isLogs: boolean,
  countryCode: string,
  environment: string,
) {
  const { messageId, sector } = record;
  const ingestObj = encryptWriteback(record);
  if (!ingestObj) return;
  await addFn({ messageId, sector, ingestObj, isLogs, countryCode, environment, createdAtTime: getCurrentDateTime() });
}

const isWriteBackRecord = (value: unknown): value is WriteBackRecord =>
  v.is(v.object({ sector: v.string(), traits: v.object({}) }), value);

const isOld = ({ created }: Row) => dayjs().diff(created, 'day') >= daysKept;

/** What a pass sends. A row that can't be read is in none; asking for a retry pass removes what has waited too long. */
export async function prepareDataToSync(kind: PassKind) {
  const rows = (await getDbData()).map(row => {
    const record = decryptWriteback(row.ingest_obj);
    const ingestObj = isWriteBackRecord(record) ? record : undefined;
    const pass = ingestObj && row.failed_count <= mainFailures ? 'main' : 'retry';
    return { id: row.id, ingestObj, pass, isExpired: pass === 'retry' && isOld(row) };
  });
  const ofKind = rows.filter(({ pass }) => pass === kind);
  await deleteRecord(ofKind.filter(({ isExpired }) => isExpired).map(({ id }) => id));
  return selectUseCaseData(
    ofKind.flatMap(({ id, ingestObj, isExpired }) => (ingestObj && !isExpired ? { id, ingestObj } : [])),
  );
}
