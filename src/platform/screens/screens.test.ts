/*
 * Feeds made-up window sizes to `followDisplaySize` and counts restarts on a mocked
 * `reloadAppAsync`.
 */
import { reloadAppAsync } from 'expo';
import { Dimensions } from 'react-native';

import { followDisplaySize } from './screens';

jest.mock('expo', () => ({ reloadAppAsync: jest.fn() }));

const measure = (changes: object) => {
  const window = { ...Dimensions.get('window'), ...changes };
  Dimensions.set({ window, screen: window });
};

test('the app starts anew for another display size, and goes on for another text size or when it is turned', () => {
  measure({ width: 360, height: 780, scale: 3, fontScale: 1 });
  followDisplaySize();

  measure({ fontScale: 1.3 });
  measure({ width: 780, height: 360 });
  expect(reloadAppAsync).not.toHaveBeenCalled();

  measure({ width: 320, height: 693, scale: 3.375 });
  // The scale stays 3.375, still not the 3 from the start: only the removed listener keeps this
  // from being a second restart.
  measure({ width: 320, height: 669 });
  expect(reloadAppAsync).toHaveBeenCalledTimes(1);
});
