/*
 * Saves run against an in-memory folder instead of the phone's, and each test compares the
 * folder's names and the dialogs' messages with what it expects. The set of names outlives a
 * single test, so a test first calls `fill`, which empties it. The clock stands still, so the time
 * in a new name is known beforehand.
 */
import { Alert } from 'react-native';

import { publicFolder } from './publicFolder';
import { saveFileToDevice } from './saveFileToDevice';
import type { PublicFolder } from './types';

const now = 1_700_000_000_000;

jest.mock('./publicFolder', () => {
  const names = new Set<string>();
  const folder: PublicFolder = {
    moveIn: async (_sourcePath, name) => void names.add(name),
    list: async () => [...names],
    remove: async name => void names.delete(name),
  };
  return { publicFolder: folder };
});

async function fill(names: string[]) {
  // Goes through the folder's own `list` and `remove`, so it has to run before a test replaces any
  // of them.
  for (const name of await publicFolder.list()) await publicFolder.remove(name);
  for (const name of names) await publicFolder.moveIn('', name);
}

const texts = { successTitle: 'Saved', failedTitle: 'Failed' };
const alert = jest.spyOn(Alert, 'alert');

/** What the user has read once all dialogs are up. */
function messages() {
  // The dialogs are counted only after every pending timer has run, so one that is shown with a
  // delay is not missed.
  jest.runAllTimers();
  return alert.mock.calls.map(([, message]) => message);
}

beforeEach(() => {
  jest.useFakeTimers({ now });
  alert.mockReset();
});

// "Terms.v2.pdf" splits at its last full stop into "Terms.v2" and "pdf". So "Terms.v2_1.pdf" goes,
// while "Terms.v2_1_2.pdf" stays, because "1_2" is not digits alone.
test.each([
  {
    name: 'takes the place of its earlier copies alone',
    file: { sourcePath: '/cache/tmp', fileName: 'Terms.v2.pdf' },
    before: ['Terms.v2_1.pdf', 'Terms.v2_1.doc', 'Terms.v2.pdf', 'Terms.v2_1_2.pdf', 'My Terms.v2_1.pdf'],
    after: ['Terms.v2_1.doc', 'Terms.v2.pdf', 'Terms.v2_1_2.pdf', 'My Terms.v2_1.pdf', `Terms.v2_${now}.pdf`],
  },
  {
    name: 'keeps the name that it has',
    file: { sourcePath: '/cache/invoice.pdf' },
    before: [],
    after: [`invoice_${now}.pdf`],
  },
  {
    name: 'stays in the folder whatever a remote text says',
    file: { sourcePath: '/cache/tmp', fileName: '../a\\b.pdf' },
    before: [],
    after: [`.._a_b_${now}.pdf`],
  },
  {
    name: 'without a full stop in its name removes nothing',
    file: { sourcePath: '/cache/report' },
    before: ['_1.report', 'other_1.report'],
    after: ['_1.report', 'other_1.report', `_${now}.report`],
  },
])('a saved file $name', async ({ file, before, after }) => {
  await fill(before);
  expect(await saveFileToDevice({ ...file, ...texts })).toBe(true);
  // A set keeps the order of insertion, so the new file comes last.
  expect(await publicFolder.list()).toEqual(after);
  expect(messages()).toEqual(['Saved']);
});

test('a file that can not be moved leaves its earlier copies', async () => {
  await fill(['invoice_1.pdf']);
  jest.spyOn(publicFolder, 'moveIn').mockRejectedValue(new Error('disk full'));
  const file = { sourcePath: '/cache/invoice.pdf', ...texts };
  expect(await saveFileToDevice({ ...file, isShowFailedAlert: false })).toBe(false);
  expect(messages()).toEqual([]);
  expect(await saveFileToDevice(file)).toBe(false);
  // The calls add up within a test: a single message here also proves that the first attempt
  // showed none.
  expect(messages()).toEqual(['Failed']);
  expect(await publicFolder.list()).toEqual(['invoice_1.pdf']);
});
