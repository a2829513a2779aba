import { spawn } from 'node:child_process';
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { gzipSync } from 'node:zlib';

import { root } from './setup.mjs';

const environment = {
  ...process.env,
  // The bundler asks services on the internet otherwise.
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  PATH: [join(root, 'node_modules', '.bin'), process.env.PATH].join(delimiter),
};

const isWindows = process.platform === 'win32';

/** Windows needs its shell to find the packages' programs, and that one splits a path at its blanks. */
const start = (command, args, options) =>
  spawn(isWindows ? `"${command}"` : command, args, { cwd: root, shell: isWindows, ...options });

/** Runs an installed program; resolves its exit code and all that it printed. */
export function run(command, args, extra = {}) {
  return new Promise(resolve => {
    const child = start(command, args, { env: { ...environment, ...extra }, stdio: ['ignore', 'pipe', 'pipe'] });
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
  const child = start(command, args, { env: { ...environment, ...extra }, stdio: 'inherit' });
  for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => child.kill(signal));
  ended?.addEventListener('abort', () => child.kill());
  return new Promise(resolve => child.on('close', code => resolve(code ?? 0)));
}

/**
 * Moves the calls that start the app from the end of its script into the page. An error's stack names its callers, and
 * a browser that has to say where they stand (for a journey, the developer tools, a session recorder) scans the script
 * of each once more. React makes five errors while it loads: that took a quarter of the start's work.
 */
function startFromPage(folder) {
  const page = join(root, folder, 'index.html');
  const scripts = join(root, folder, '_expo/static/js/web');
  const main = readdirSync(scripts).find(name => /^index-.*\.js$/.test(name));
  const code = readFileSync(join(scripts, main), 'utf8');
  const end = code.search(/^__r\(/m);
  if (end < 0) throw new Error(`${main} has no calls that start the app.`);
  writeFileSync(join(scripts, main), code.slice(0, end));
  // A module runs in its turn after the deferred scripts, even when it stands in the page.
  const html = readFileSync(page, 'utf8').replace(
    '</body>',
    () => `<script type="module">${code.slice(end)}</script>\n</body>`,
  );
  writeFileSync(page, html);
}

/** For the sandbox to serve, as a web server would: unpacked, the app is too large for a private window's cache. */
function packScripts(folder) {
  const scripts = join(root, folder, '_expo/static/js/web');
  for (const name of readdirSync(scripts).filter(name => name.endsWith('.js'))) {
    writeFileSync(join(scripts, `${name}.gz`), gzipSync(readFileSync(join(scripts, name))));
  }
}

/** Without the settings that a phone build may have left in `.env.local`. */
export async function exportFor(platform, folder) {
  const args = ['export', '--platform', platform, '--output-dir', folder];
  const result = await run('expo', args, { CI: '1', EXPO_NO_DOTENV: '1' });
  if (result.code === 0 && platform === 'web') {
    startFromPage(folder);
    packScripts(folder);
  }
  return result;
}
