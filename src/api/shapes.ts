import * as v from 'valibot';

import { isRecord } from '@/utils/isRecord';

// Pieces for the shapes of answers. A shape names only what the code would break on: one that is too strict locks a
// real back end out. Wrap in `v.nullish` what may be absent or null.

/** Back ends send ids as numbers or as texts. */
export const idShape = v.custom<string | number>(value => typeof value === 'string' || typeof value === 'number');

/** Back ends send amounts as numbers or as texts, of which `Number` makes numbers. */
export const amountShape = v.union([v.number(), v.pipe(v.string(), v.decimal())]);

/** A record, whatever it holds. */
export const anyRecord = v.custom<Readonly<Record<string, unknown>>>(isRecord);

/** A list, whatever it holds. */
export const anyList = v.custom<readonly unknown[]>(Array.isArray);

/** A record with these fields and any others. Unlike `v.object` it does not take a list for one. */
export function recordOf(fields: v.ObjectEntries): v.GenericSchema {
  const shape = v.object(fields);
  return v.lazy(value => (Array.isArray(value) ? anyRecord : shape));
}

/** A list of records, each with these fields and any others. */
export const listOf = (fields: v.ObjectEntries = {}): v.GenericSchema => v.array(recordOf(fields));
