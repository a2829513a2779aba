/*
 * Pins down how an address becomes a file name and how a tip's lists decide its kind.
 */
import { entryOf } from '@/state/global/contentEntries';

import { fileNameOf, kindOf } from './tips';

// In the second row the query goes before the last slash is sought; otherwise other.exe would win.
// Names left empty fall back to file.
test.each([
  ['https://files.test/tips/report.pdf', 'report.pdf'],
  ['https://files.test/report.pdf?next=/other.exe#/page', 'report.pdf'],
  ['https://files.test/a\\..\\b:*"<>|\n.pdf', 'a_.._b_______.pdf'],
  ['https://files.test/..hidden', 'hidden'],
  ['https://files.test/tips/..', 'file'],
  ['https://files.test/tips/', 'file'],
  ['https://files.test?name=a.pdf', 'file'],
])('%j is saved as %s', (address, name) => {
  expect(fileNameOf(address)).toBe(name);
});

test('a tip with a picture and a video is a picture, one with neither a file', () => {
  const [images, videos] = [[{ id: '', image: '' }], [{ id: '', video: '' }]];
  const tips = [{ images, videos }, { images: [], videos }, {}];
  expect(tips.map(tip => kindOf(entryOf({ id: '', ...tip })))).toEqual(['image', 'video', 'file']);
});
