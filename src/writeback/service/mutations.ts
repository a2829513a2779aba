import { isRecord } from '@/utils/isRecord';

import type { UseCase } from './useCases';

/** A value as GraphQL writes an input: JSON with bare names. Fields without a value are left out. */
function literalOf(value: unknown): string {
  if (Array.isArray(value)) return `[${value.map(literalOf).join()}]`;
  if (!isRecord(value)) return JSON.stringify(value ?? null);
  const fields = Object.entries(value).filter(([, content]) => content !== undefined);
  return `{${fields.map(([name, content]) => `${name}:${literalOf(content)}`).join()}}`;
}

export const generateMutationForSingleInsert = (record: object, { operation, argument }: UseCase) =>
  `mutation{${operation}(${argument}:${literalOf(record)})}`;

export const generateMutationForUseCases = (records: readonly object[], { operation, argument }: UseCase) =>
  `mutation{${operation}(${argument}:${literalOf(records)}){\nmessage\nmessageId\nstatusCode\n}}`;

export function generateModeQuestion(countryCode: string, sector: string, timestamp: string): string {
  const values = Object.entries({ countryCode, sector, timestamp }).map(
    ([name, value]) => `${name}:${literalOf(value)}`,
  );
  return `mutation{\n${' '.repeat(10)}getOfflineStatus(${values.join(', ')})\n${' '.repeat(6)}}`;
}
