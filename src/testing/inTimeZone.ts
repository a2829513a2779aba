import { runInThisContext } from 'node:vm';

/** For tests: runs as on a device of this time zone. A test's own `process.env` is a copy, which changes no clock. */
export function inTimeZone<Result>(zone: string, run: () => Result): Result {
  const { env }: NodeJS.Process = runInThisContext('process');
  const own = env.TZ;
  env.TZ = zone;
  try {
    return run();
  } finally {
    if (own === undefined) delete env.TZ;
    else env.TZ = own;
  }
}
