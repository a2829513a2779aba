/*
 * Checks that a photo taken just before the app was ended is handed to the field that asked for
 * it. A record in local storage names that field and the time when the camera opened; the image
 * picker is mocked, so the record alone decides what a field receives.
 */
import { act, renderHook } from '@testing-library/react-native';

import { photoSavedSince } from '@/platform/imagePicker';
import { StorageService } from '@/state/storage/StorageService';

import { rememberWhile, useLostPhoto } from './lostPhoto';

jest.mock('@/platform/imagePicker', () => ({ photoSavedSince: jest.fn() }));

const photo = { path: 'file:///shop.jpg', data: 'c2hvcA==' };
jest.mocked(photoSavedSince).mockResolvedValue(photo);

/** What a field gets when its screen opens. */
async function open(photoOf: string) {
  // Flattening the calls gives the photos received, or an empty list if there were none.
  const onPhoto = jest.fn();
  renderHook(() => useLostPhoto(photoOf, onPhoto));
  await act(async () => {});
  return onPhoto.mock.calls.flat();
}

test('a photo from a run that ended under the camera reaches its own field, once and soon', async () => {
  const since = Date.now() - 60_000;
  await StorageService.setLocalItem('photoUnderWay', { photoOf: 'store 1', since });
  expect(await open('store 2')).toEqual([]);
  // Store 2 must leave the record in place for store 1, whose first opening uses it up.
  expect(await open('store 1')).toEqual([photo]);
  expect(photoSavedSince).toHaveBeenCalledWith(since);
  expect(await open('store 1')).toEqual([]);

  // The record is now 61 minutes old instead of one, which is too old to count.
  await StorageService.setLocalItem('photoUnderWay', { photoOf: 'store 1', since: since - 3_600_000 });
  expect(await open('store 1')).toEqual([]);
});

test('a photo that is still to come back from the camera is not lost', async () => {
  // `close` later resolves the promise, so the camera stays open until the test calls it.
  let close = (_: typeof photo) => {};
  const taken = rememberWhile('store 1', () => new Promise<typeof photo>(resolve => (close = resolve)));
  await act(async () => {});
  expect(StorageService.getLocalItem('photoUnderWay')).toMatchObject({ photoOf: 'store 1' });
  expect(await open('store 1')).toEqual([]);
  close(photo);
  expect(await taken).toBe(photo);
  expect(StorageService.getLocalItem('photoUnderWay')).toBeNull();
});
