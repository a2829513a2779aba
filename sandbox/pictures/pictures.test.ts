/*
 * Checks against a running sandbox that pictures exist and that answers name them by whole
 * addresses. One sandbox serves all tests here: it starts before them on a free port and stops
 * after them.
 */
import { asUser } from '@sandbox/access/asUser';
import { startSandbox } from '@sandbox/server';

import { AccountAPI } from '@/api/services/AccountAPI';
import { ContentAPI } from '@/api/services/content';
import { markets } from '@/config/markets';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox({ app: { folder: '.' } });
});
afterAll(() => sandbox.stop());

test('every picture that a market names is there', async () => {
  // As one text, the worlds can be searched for picture paths at any depth.
  const worlds = JSON.stringify(markets.map(market => sandbox.siteOf(market).world));
  // A path ends at a quote or at a backslash, which escapes the quotes of markup inside JSON. The
  // set asks for each picture once.
  const named = [...new Set(worlds.match(/\/pictures\/[^"\\]+/g))];
  // With no paths found, the check below would pass without testing anything.
  expect(named).not.toEqual([]);
  const answers = await Promise.all(named.map(path => fetch(sandbox.address + path)));
  expect(answers.filter(({ ok }) => !ok).map(({ url }) => url)).toEqual([]);
});

test('content and stores name their pictures by whole addresses', async () => {
  const configuration = asUser(sandbox.siteOf('Poland'), sandbox.address);
  const answers = JSON.stringify([
    await ContentAPI.getAllContentWithStorID(configuration),
    await AccountAPI.getAccount({}, configuration),
  ]);
  expect(answers).toContain(`"${sandbox.address}/pictures/banner-points.svg"`);
  expect(answers).toContain(`"${sandbox.address}/pictures/store-grocery.svg"`);
  expect(answers).not.toContain('"/pictures/');
});
