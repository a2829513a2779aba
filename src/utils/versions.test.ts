import { hasNewVersion } from './versions';

test.each([
  ['1.2.3', '1.10.0', false, true],
  ['2.0', '1.9.9', false, false],
  ['1.2', '1.2.0', false, false],
  ['1.2', '1.2.1', false, true],
  ['1.2.1', '1.2', false, false],
  ['2.0.0', '2.0.0', false, false],
  ['2.0.0', '2.0.0', true, true],
  ['1.x', '1.1', false, true],
  ['', '1.0', true, false],
  ['1.0', undefined, true, false],
])('installed %p, offered %p, same allowed %p: %p', (current, remote, allowEqual, isNew) => {
  expect(hasNewVersion(current, remote, allowEqual)).toBe(isNew);
});
