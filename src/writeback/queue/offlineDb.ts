import { type Database, openDatabase } from '@/platform/database';
import { guid } from '@/writeback/record/guid';

const schema = `
  CREATE TABLE IF NOT EXISTS writeback (
    id TEXT PRIMARY KEY, message_id TEXT, sector TEXT, ingest_obj TEXT, app_key TEXT, is_logs INTEGER,
    country_code TEXT, environment TEXT, failed_count INTEGER, created TEXT, updated TEXT, processing_status TEXT
  );
  CREATE TABLE IF NOT EXISTS offline_mode_config (
    id TEXT PRIMARY KEY, market TEXT, sector TEXT, offline_mode TEXT, UNIQUE (market, sector)
  );`;

let opened: Promise<Database> | undefined;

// A database that can't be opened or written costs the queue and nothing else: reads find nothing, writes are lost.

function all<Row>(statement: string, ...values: (string | number)[]): Promise<Row[]> {
  opened ??= openDatabase('sdkOfflineDb', schema);
  return opened.then(database => database.all<Row>(statement, values)).catch(() => []);
}

async function run(statement: string, ...values: (string | number)[]): Promise<void> {
  opened ??= openDatabase('sdkOfflineDb', schema);
  await opened.then(database => database.run(statement, values)).catch(() => {});
}

interface NewRow {
  messageId: string;
  sector: string;
  /** Encrypted. */
  ingestObj: string;
  isLogs: boolean;
  countryCode: string;
  environment: string;
  createdAtTime: string;
}

/** A row keeps no copy of the key: every upload takes the current one. */
export const addFn = ({ messageId, sector, ingestObj, isLogs, countryCode, environment, createdAtTime }: NewRow) =>
  run(
    "INSERT INTO writeback VALUES (?, ?, ?, ?, '', ?, ?, ?, 0, ?, ?, 'created')",
    ...[guid(), messageId, sector, ingestObj, Number(isLogs), countryCode, environment, createdAtTime, createdAtTime],
  );

export interface Row {
  id: string;
  ingest_obj: string;
  failed_count: number;
  created: string;
}

/** The rows that are in no batch, oldest first. */
export const getDbData = () =>
  all<Row>(
    "SELECT id, ingest_obj, failed_count, created FROM writeback WHERE processing_status != 'processing' ORDER BY rowid",
  );

const forRows = (statement: string, ids: readonly string[], ...before: string[]) =>
  ids.length > 0 ? run(`${statement} WHERE id IN (${ids.map(() => '?').join()})`, ...before, ...ids) : undefined;

export const updateProcessingStatusById = (status: 'processing' | 'processed', ids: readonly string[]) =>
  forRows('UPDATE writeback SET processing_status = ?', ids, status);

export const updateFailedCount = (ids: readonly string[]) =>
  forRows('UPDATE writeback SET failed_count = failed_count + 1', ids);

export const deleteRecord = (ids: readonly string[]) => forRows('DELETE FROM writeback', ids);

/** Batches that the end of the app cut off go again. */
export const markDataAsProcessed = () => run("UPDATE writeback SET processing_status = 'processed'");

export async function getOfflineModeDbConfig(sector: string, market: string): Promise<string | undefined> {
  const statement = 'SELECT offline_mode FROM offline_mode_config WHERE market = ? AND sector = ?';
  const [row] = await all<{ offline_mode: string }>(statement, market, sector);
  return row?.offline_mode;
}

export const setOfflineModeDbConfig = (sector: string, market: string, mode: string) =>
  run(
    'INSERT INTO offline_mode_config VALUES (?, ?, ?, ?) ON CONFLICT (market, sector) DO UPDATE SET offline_mode = excluded.offline_mode',
    ...[guid(), market, sector, mode],
  );
