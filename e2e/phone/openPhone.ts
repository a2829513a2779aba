import { format } from 'node:util';
import { startSandbox } from '@sandbox/server';
import type { Site } from '@sandbox/serving/site';
import { settingsFor } from '@sandbox/settings';
import type { ReactTestRenderer } from 'react-test-renderer';

import type { Market } from '@/config/markets';

import { drawingFaults } from './drawingFaults';

/** A test id, or a pattern of several. */
type Id = string | RegExp;

/** Its types leave that out. */
interface FlushingRenderer extends ReactTestRenderer {
  unstable_flushSync?: (callback: () => unknown) => unknown;
}

interface Start {
  market: Market;
  /** Runs before the app asks for anything. */
  before?: (site: Site) => void;
}

export type Phone = Awaited<ReturnType<typeof openPhone>>;

const patience = { timeout: 120_000, interval: 100 };

let close: (() => Promise<void>) | undefined;

/** Starts the whole app, newly installed, as a market's Android build with back ends of its own. */
export async function openPhone({ market, before }: Start) {
  const sandbox = await startSandbox({ app: { folder: 'assets' } });
  const site = sandbox.siteOf(market);
  before?.(site);

  jest.resetModules();
  await globalThis.deviceStorage?.clear();
  globalThis.deviceSecrets?.clear();
  globalThis.deviceDatabase = undefined;
  globalThis.buildSettings = settingsFor(market, sandbox.address);

  const problems = new Set<string>();
  const errors = jest.spyOn(console, 'error').mockImplementation((...parts) => {
    const text = format(...parts);
    // Answers of a real server come when they come.
    if (!/not wrapped in act\(|not configured to support act\(/.test(text)) problems.add(`console error: ${text}`);
  });

  const react: typeof import('react') = require('react');
  const { createElement } = react;
  // React draws by itself, as on a phone: within `act` no timer runs, and two frozen screens never come to rest. What an
  // event changes is drawn before the next one.
  const { act: drawAtOnce } = react;
  const renderer: typeof import('react-test-renderer') = require('react-test-renderer');
  const { create } = renderer;
  let drawn: FlushingRenderer | undefined;
  let drawsByItself = false;
  Object.assign(renderer, { create: (...app: Parameters<typeof create>) => (drawn = create(...app)) });
  Object.assign(react, {
    act: (callback: () => unknown) =>
      drawsByItself ? Promise.resolve(drawn?.unstable_flushSync?.(callback)) : drawAtOnce(callback),
  });
  const { DeviceEventEmitter }: typeof import('react-native') = require('react-native');
  const library: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');
  const { App }: typeof import('@/app/App') = require('@/app/App');
  const { prepareProcess }: typeof import('@/app/start') = require('@/app/start');
  const { act, fireEvent, render, waitFor } = library;

  // An app that has ended hears no more answers: what it would do with them needs modules that are gone.
  const axios: typeof import('axios').default = require('axios');
  let hasEnded = false;
  const never = new Promise<never>(() => {});
  axios.interceptors.response.use(
    answer => (hasEnded ? never : answer),
    failure => (hasEnded ? never : Promise.reject(failure)),
  );

  prepareProcess();
  const screen = render(createElement(App));
  drawsByItself = true;
  const inspect = () => {
    for (const fault of drawingFaults(screen.toJSON())) problems.add(fault);
  };

  close = async () => {
    inspect();
    hasEnded = true;
    drawsByItself = false;
    screen.unmount();
    await sandbox.stop();
    errors.mockRestore();
    const unknown = site.log.filter(({ status }) => status === 501);
    expect([...problems, ...unknown.map(({ method, path }) => `unknown request: ${method} ${path}`)]).toEqual([]);
  };

  /** Waits until `check` no longer throws, and inspects every screen on the way. */
  const until = <Found>(check: () => Found) =>
    waitFor(() => {
      inspect();
      return check();
    }, patience);

  function firstOf(id: Id) {
    const [first] = screen.queryAllByTestId(id);
    if (!first) throw new Error(`${id} does not show.`);
    return first;
  }
  /** A press takes the focus from no field. The whole app hears of the touch first. */
  function pressOn(target: ReturnType<typeof firstOf>) {
    const [app] = screen.root.findAll(
      ({ type, props }) => typeof type === 'string' && 'onStartShouldSetResponderCapture' in props,
      { deep: false },
    );
    if (app) fireEvent(app, 'startShouldSetResponderCapture', { target });
    fireEvent.press(target);
  }
  /** The first of its kind, once it shows. */
  const find = (id: Id) => until(() => firstOf(id));

  return {
    /** The market's back ends: their data, the messages they sent, the requests they got. */
    site,
    screen,
    until,
    find,
    fire: fireEvent,
    async press(id: Id) {
      await find(id);
      // What was found can have been drawn anew since, and a press on what has gone counts for nothing.
      pressOn(firstOf(id));
    },
    type: async (id: Id, text: string) => fireEvent.changeText(await find(id), text),
    pressBack: () => act(() => void DeviceEventEmitter.emit('hardwareBackPress')),
  };
}

/** Ends the app, and fails the test for everything that went wrong on the way. */
export async function closePhone() {
  const closing = close;
  close = undefined;
  await closing?.();
}
