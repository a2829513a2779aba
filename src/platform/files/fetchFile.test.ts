/*
 * Checks what `fetchFile` returns and leaves in the cache, with the download package replaced by a
 * mock. `answerBy` decides how the next downloads end, and `answerWith` is its short form for an
 * answer with a status and headers.
 */
import blobUtil from 'react-native-blob-util';

import { fetchFile } from './fetchFile';

const mockFetch = jest.fn();

jest.mock('react-native-blob-util', () => ({
  fs: { dirs: { CacheDir: '/cache' }, unlink: jest.fn(), mv: jest.fn() },
  config: () => ({ fetch: mockFetch }),
}));

const file = { url: 'https://files.test/7', name: '../7.pdf', headers: { Authorization: 'Bearer t' } };
/**
 * The package's download is a promise that also has `progress` and `cancel`, so both are put onto
 * the promise itself.
 */
const answerBy = (answer: () => Promise<unknown>, methods = {}) =>
  mockFetch.mockImplementation(() => Object.assign(answer(), { progress: jest.fn(), cancel: jest.fn(), ...methods }));
const answerWith = (status: number, headers = {}) => answerBy(async () => ({ info: () => ({ status, headers }) }));

test('a file is fetched with its headers and stays in the cache whatever it is called', async () => {
  answerWith(200);
  expect(await fetchFile(file)).toBe('/cache/.._7.pdf');
  expect(mockFetch).toHaveBeenCalledWith('GET', file.url, file.headers);
});

// Parameters and capitals in the type don't matter, an unknown type gives `.bin`, and a name that
// has an extension keeps it even when the type says otherwise.
test.each([
  ['download', 'application/pdf; charset=binary', 'download.pdf'],
  ['download', 'IMAGE/JPEG', 'download.jpg'],
  ['download', undefined, 'download.bin'],
  ['report.xls', 'application/pdf', 'report.xls'],
])('a file called "%s" of the type %s ends as %s', async (name, type, saved) => {
  answerWith(200, type && { 'Content-Type': type });
  expect(await fetchFile({ url: 'https://files.test/7', name })).toBe(`/cache/${saved}`);
  if (saved !== name) expect(blobUtil.fs.mv).toHaveBeenLastCalledWith(`/cache/${name}`, `/cache/${saved}`);
});

test('neither an error page nor a lost connection is a file', async () => {
  answerWith(401);
  expect(await fetchFile(file)).toBeUndefined();
  expect(blobUtil.fs.unlink).toHaveBeenCalledWith('/cache/.._7.pdf');
  answerBy(() => Promise.reject(new Error('offline')));
  expect(await fetchFile(file)).toBeUndefined();
});

test('a slow download goes on for as long as bytes come, and one on a dead line ends', async () => {
  jest.useFakeTimers();
  let cancel = () => {};
  let hear = () => {};
  const download = new Promise((_, reject) => {
    cancel = () => reject(new Error('canceled'));
  });
  answerBy(() => download, {
    cancel: () => cancel(),
    // Keeps the listener, so that calling `hear` stands for bytes that have arrived.
    progress: (_: object, listener: () => void) => (hear = listener),
  });
  const ended = jest.fn();
  fetchFile(file).then(ended);
  // Five minutes pass, far beyond the limit of 120 seconds, but each minute's bytes start the
  // count again.
  for (let minute = 0; minute < 5; minute++) {
    await jest.advanceTimersByTimeAsync(60_000);
    hear();
  }
  // Counted from the last bytes: 119 seconds are still within the limit, and one more makes 120,
  // which cancels the download and gives `undefined`.
  await jest.advanceTimersByTimeAsync(119_000);
  expect(ended).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1000);
  expect(ended).toHaveBeenCalledWith(undefined);
});
