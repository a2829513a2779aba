/*
 * Writes a text file and a screenshot for a failed test, both under one name taken from the test's
 * title.
 */
import { mkdir, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Site } from '@sandbox/serving/site';
import type { Page } from 'playwright-core';

const folder = 'dist/failures';

/** Keeps what the page showed when its journey failed, and what the app had asked for until then. */
export async function keepFailure(page: Page, site: Site, problems: string[]) {
  // Each run of anything but letters and digits becomes one hyphen, so "Chile: offers that" gives
  // "Chile-offers-that". Titles alike in their first 100 characters would share their files.
  const name = (expect.getState().currentTestName ?? '').replace(/[^\p{L}\d]+/gu, '-').slice(0, 100);
  const path = join(folder, name);
  const requests = site.log.map(({ at, method, path: asked, query, status = 'unanswered', milliseconds = '' }) =>
    [at, method, asked, new URLSearchParams(query), status, milliseconds].join(' '),
  );
  await mkdir(folder, { recursive: true });
  await writeFile(`${path}.txt`, [new Date().toISOString(), ...problems, ...requests].join('\n'));
  // A page that cannot be pictured within five seconds costs only the picture, as the text is
  // written by then.
  await page.screenshot({ path: `${path}.png`, timeout: 5000 }).catch(() => {});
  process.stdout.write(`The page and its requests when it failed: ${path}.png, .txt\n`);
}
