import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';

import { exportFor, run } from './run.mjs';
import { buildOnce, checkNode, findChromium, installPackages } from './setup.mjs';

checkNode();
installPackages();
const chromium = findChromium();

const reports = mkdtempSync(join(tmpdir(), 'quorvamobile-'));
const started = Date.now();
const seconds = since => `${((Date.now() - since) / 1000).toFixed(1)} s`;
let failed = false;

/** Runs one step and prints a line for it; what it printed itself only when it failed. */
async function step(name, work) {
  const start = Date.now();
  const { code, output, summary } = await work();
  if (code !== 0) {
    failed = true;
    process.stdout.write(`${output}\n`);
  }
  process.stdout.write(
    `${code === 0 ? 'ok    ' : 'FAILED'} ${name} (${seconds(start)})\n${summary ? `${summary}\n` : ''}`,
  );
  return code === 0;
}

/** Runs Jest and reads the numbers from its report. */
async function jest(name, args, extra) {
  const report = join(reports, `${name}.json`);
  const result = await run('jest', ['--json', `--outputFile=${report}`, ...args], extra);
  try {
    const { numPassedTests, numFailedTests, numPendingTests } = JSON.parse(readFileSync(report, 'utf8'));
    const skipped = numPendingTests ? `, ${numPendingTests} skipped` : '';
    // The report on standard output repeats the file: only what people read is kept.
    const output = result.output.replace(/^\{"num.*$/gm, '');
    return { ...result, output, summary: `${numPassedTests} passed, ${numFailedTests} failed${skipped}` };
  } catch {
    return { ...result, code: result.code || 1 };
  }
}

async function bundle(platform, folder) {
  let result = { code: 0, output: '' };
  await buildOnce(folder, async () => {
    result = await exportFor(platform, folder);
    if (result.code !== 0) throw new Error('failed');
  }).catch(() => {});
  return result;
}

const onPhone = name => jest(name, ['--config=e2e/phone/jest.config.js', `--selectProjects=${name}`]);

const [isBuilt] = await Promise.all([
  step('browser build', () => bundle('web', 'dist/web')),
  step('types', () => run('tsc', ['--noEmit'])),
  step('lint', () => run('biome', ['ci', '.'])),
  step('rooms', () => run('tsx', ['scripts/rooms/check.ts'])),
  step('unit tests', () => jest('unit', ['--maxWorkers=5'])),
  step('Android bundle', () => bundle('android', 'dist/android')),
  step('native projects', () => onPhone('project')),
]);
// Each alone, because both run against the clock: beside the other steps they would wait for a processor.
await step('walks on Android', () => onPhone('walks'));
if (isBuilt) await step('journeys', () => jest('journeys', ['--config=e2e/jest.config.js'], { CHROMIUM: chromium }));

rmSync(reports, { recursive: true, force: true });
process.stdout.write(`${failed ? 'Something failed' : 'All is well'} (${seconds(started)})\n`);
process.exitCode = failed ? 1 : 0;
