import { firstScreen } from '@/hooks/firstScreen';

import { loadDevice } from './start';

test('an app that is opened again in the same process has its state, and its first screen still before it', async () => {
  jest.useFakeTimers();
  const store = await loadDevice();
  const left = jest.fn();
  firstScreen.whenOpen(left);
  expect(await loadDevice()).toBe(store);
  const now = jest.fn();
  firstScreen.whenOpen(now);
  firstScreen.open();
  expect(left).not.toHaveBeenCalled();
  expect(now).toHaveBeenCalledTimes(1);

  await loadDevice();
  expect(firstScreen.isOpen()).toBe(false);
});
