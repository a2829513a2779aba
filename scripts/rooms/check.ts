/*
 * Lists the TypeScript files below `src`, leaves out tests and their helpers, and asks `faultOf`
 * about each specifier that `specifiersIn` finds. The faults go to standard output, and a single
 * one makes the exit code 1.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { join, sep } from 'node:path';

import { faultOf } from './faultOf';
import { specifiersIn } from './specifiersIn';

const source = join(__dirname, '../../src');
const ending = /\.tsx?$/;
const forTests = /\.test\.|^(testing|__mocks__)\//;

const faults = readdirSync(source, { recursive: true, encoding: 'utf8' })
  .map(file => file.replaceAll(sep, '/'))
  .filter(file => ending.test(file) && !forTests.test(file))
  .flatMap(file =>
    specifiersIn(readFileSync(join(source, file), 'utf8')).flatMap(specifier => {
      // The ending goes because `faultOf` compares bare paths: `hooks/index.ts` has to arrive as
      // `hooks/index` to count as a barrel.
      const fault = faultOf(file.replace(ending, ''), specifier);
      return fault ? `src/${file} imports ${specifier}\n  ${fault}\n` : [];
    }),
  );

process.stdout.write(faults.join(''));
process.exitCode = faults.length > 0 ? 1 : 0;
