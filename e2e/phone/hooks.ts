import { closePhone } from './openPhone';

// An app is never shut down. A timer of it that fired after its file has ended would fail the worker's next walk.
let hasEnded = false;
const endingWithFile = <Start extends object>(start: Start) =>
  new Proxy(start, {
    apply: (target: Start & (() => unknown), self, [run, ...rest]) =>
      Reflect.apply(target, self, [(...values: unknown[]) => hasEnded || run(...values), ...rest]),
  });
globalThis.setTimeout = endingWithFile(setTimeout);
globalThis.setInterval = endingWithFile(setInterval);

afterEach(closePhone);
afterAll(() => {
  hasEnded = true;
});
