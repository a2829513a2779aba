import { readdirSync } from 'node:fs';
import { join } from 'node:path';

// The bundler tries every platform with one ending before the next ending, so `x.ts` would hide `x.web.tsx`.
test("a browser's file has the ending of the phone's", () => {
  const files = readdirSync(join(__dirname, '..'), { recursive: true, encoding: 'utf8' });
  const forBrowsers = files.filter(file => /\.web\.tsx?$/.test(file));

  expect(forBrowsers).not.toEqual([]);
  expect(forBrowsers.filter(file => !files.includes(file.replace('.web.', '.')))).toEqual([]);
});
