/*
 * Writes one market's settings to .env.local, from a market name and an optional origin on the
 * command line. An unknown market, or a file that does not begin with the mark, ends it with code
 * 1.
 */
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

import { markets } from '@/config/markets';

import { settingsFor } from './settings';

const file = '.env.local';
const mark = '# Written by `npm run phone`, which replaces this file as long as this line is its first.';

/**
 * Returning never lets the compiler take market as defined below.
 */
function stop(sentence: string): never {
  process.stderr.write(`${sentence}\n`);
  process.exit(1);
}

const [name, origin = ''] = process.argv.slice(2);
const market = markets.find(known => known === name);
if (!market) stop(`Name a market, as in "npm run phone -- Poland": ${markets.join(', ')}.`);
if (existsSync(file) && !readFileSync(file, 'utf8').startsWith(mark)) {
  stop(`${file} holds settings of your own: move it away, then run the command again.`);
}

const lines = Object.entries(settingsFor(market, origin)).map(([key, value]) => `EXPO_PUBLIC_${key}=${value}`);
writeFileSync(file, [mark, ...lines, ''].join('\n'));
