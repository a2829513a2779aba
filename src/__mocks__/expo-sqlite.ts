/*
 * Stands in for the device's database with sql.js, which runs real SQL in memory. Each opening
 * wraps the one global database, so what was written before is there after a reopening.
 */
import type { Database, InitSqlJsStatic } from 'sql.js';

declare global {
  /** Global, because `jest.resetModules()` stands for a restart of the app, and the device keeps its database. */
  var deviceDatabase: Database | undefined;
}

type Values = (string | number)[];

export async function openDatabaseAsync() {
  const start: InitSqlJsStatic = require('sql.js/dist/sql-wasm-inline.js');
  globalThis.deviceDatabase ??= new (await start()).Database();
  const database = globalThis.deviceDatabase;
  return {
    execAsync: async (statements: string) => void database.exec(statements),
    runAsync: async (statement: string, values: Values) => void database.run(statement, values),
    // sql.js gives names and values apart: columns `id`, `name` with the row `[1, 'Ana']` become
    // `{ id: 1, name: 'Ana' }`. A query without rows gives an empty list.
    getAllAsync: async (statement: string, values: Values) =>
      database
        .exec(statement, values)
        .flatMap(({ columns, values: rows }) =>
          rows.map(row => Object.fromEntries(columns.map((name, place) => [name, row[place]]))),
        ),
  };
}
