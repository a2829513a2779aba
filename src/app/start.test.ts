import { firstScreen } from '@/hooks/firstScreen';

import { loadDevice } from './start';

test('an app that is opened once more in the same process has its first screen before it again', async () => {
  jest.useFakeTimers();
  const left = jest.fn();
  firstScreen.whenOpen(left);
  await loadDevice();
  const now = jest.fn();
  firstScreen.whenOpen(now);
  firstScreen.open();
  expect(left).not.toHaveBeenCalled();
  expect(now).toHaveBeenCalledTimes(1);

  await loadDevice();
  expect(firstScreen.isOpen()).toBe(false);
});
