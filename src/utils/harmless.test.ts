/*
 * Sends a faulty value between two good ones through the wrapped function: the loop goes on to
 * "closed", and the console gets the error alone.
 */
import { harmless } from './harmless';

test('a fault in a report stops nobody, and is shown to developers', () => {
  const shown = jest.spyOn(console, 'error').mockReturnValue();
  const fault = new TypeError('There is no such list.');
  const told: string[] = [];
  const tell = harmless((name: string) => {
    if (!name) throw fault;
    told.push(name);
  });
  for (const name of ['opened', '', 'closed']) tell(name);
  expect([told, shown.mock.calls]).toEqual([['opened', 'closed'], [[fault]]]);
});
