import { openDatabaseAsync } from 'expo-sqlite';

import { fileOf } from './fileOf';

/** Values are always bound, never part of a statement's text. */
type Values = (string | number)[];

export interface Database {
  run(statement: string, values: Values): Promise<unknown>;
  all<Row>(statement: string, values: Values): Promise<Row[]>;
}

/** An SQLite database with the tables that `schema` makes. Rejects when it can't be had, as in a second browser tab. */
export async function openDatabase(name: string, schema: string): Promise<Database> {
  const database = await openDatabaseAsync(fileOf(name));
  await database.execAsync(schema);
  return {
    run: (statement, values) => database.runAsync(statement, values),
    all: (statement, values) => database.getAllAsync(statement, values),
  };
}
