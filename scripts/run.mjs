import { spawn } from 'node:child_process';
import { delimiter, join } from 'node:path';

import { root } from './setup.mjs';

const environment = {
  ...process.env,
  // The bundler asks services on the internet otherwise.
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
};

/** Runs an installed program; resolves its exit code and all that it printed. */
export function run(command, args, extra = {}) {
  return new Promise(resolve => {
    const child = spawn(command, args, {
      cwd: root,
      env: { ...environment, ...extra },
      shell: process.platform === 'win32',
      stdio: ['ignore', 'pipe', 'pipe'],
    });
    let output = '';
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8');
      stream.on('data', text => {
        output += text;
      });
    }
    child.on('error', failure => resolve({ code: 1, output: `${output}${failure.message}` }));
    child.on('close', code => resolve({ code: code ?? 1, output }));
  });
}

/** The same, with the terminal handed over until the program ends or the signal `ended` ends it. */
export function runInTerminal(command, args, extra = {}, ended = undefined) {
  const child = spawn(command, args, {
    cwd: root,
    env: { ...environment, ...extra },
    shell: process.platform === 'win32',
    stdio: 'inherit',
  });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  ended?.addEventListener('abort', () => child.kill());
  return new Promise(resolve => child.on('close', code => resolve(code ?? 0)));
}

/** Without the settings that a phone build may have left in `.env.local`. */
export const exportFor = (platform, folder) =>
  run('expo', ['export', '--platform', platform, '--output-dir', folder], { CI: '1', EXPO_NO_DOTENV: '1' });
