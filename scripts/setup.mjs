// Runs before anything is installed, so it uses Node alone.
import { execFileSync, spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { accessSync, constants, existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { delimiter, join } from 'node:path';

export const root = join(import.meta.dirname, '..');

/** Ends the command with one sentence that says what to do. */
export function stop(sentence) {
  process.stderr.write(`${sentence}\n`);
  process.exit(1);
}

export function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    stop(`Node ${process.versions.node} is too old: install Node 20.19 or later.`);
  }
}

/** Installs the packages when there are none yet or the lock file has changed since. */
export function installPackages() {
  const lock = createHash('sha256')
    .update(readFileSync(join(root, 'package-lock.json')))
    .digest('hex');
  const mark = join(root, 'node_modules', '.installed-lock');
  if (existsSync(mark) && readFileSync(mark, 'utf8') === lock) return;

  process.stdout.write('Installing packages …\n');
  const npm = process.platform === 'win32' ? 'npm.cmd' : 'npm';
  const done = spawnSync(npm, ['ci', '--no-audit', '--no-fund', '--loglevel=error'], {
    cwd: root,
    encoding: 'utf8',
    shell: process.platform === 'win32',
  });
  if (done.status !== 0) {
    const unreachable = /ENOTFOUND|EAI_AGAIN|ECONNREFUSED|ETIMEDOUT|ENETUNREACH|network/i.test(done.stderr ?? '');
    process.stderr.write(done.stderr ?? '');
    stop(
      unreachable
        ? 'The package registry cannot be reached: check the network, then run the command again.'
        : 'The packages could not be installed: the lines above say why.',
    );
  }
  writeFileSync(mark, lock);
}

const isProgram = file => {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

function chromiumHere() {
  if (process.env.CHROMIUM) return isProgram(process.env.CHROMIUM) ? process.env.CHROMIUM : undefined;
  // The shell has no windows of its own to draw, which spares the journeys a third of their work.
  const names = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];
  const folders = (process.env.PATH ?? '').split(delimiter);
  const usual = [
    '/Applications/Chromium.app/Contents/MacOS/Chromium',
    '/Applications/Google Chrome.app/Contents/MacOS/Google Chrome',
  ];
  return [...names.flatMap(name => folders.map(folder => join(folder, name))), ...usual].find(isProgram);
}

/** The browser for the journeys: a setting, the PATH, or Debian's package where it may be installed. */
export function findChromium() {
  const here = chromiumHere();
  if (here) return here;
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get') && !process.env.CHROMIUM) {
    process.stdout.write('Installing Chromium from the packages of Debian …\n');
    const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
    spawnSync('apt-get', ['update', '-qq'], { env, stdio: 'ignore' });
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium', 'chromium-headless-shell'], { env, stdio: 'ignore' });
    const installed = chromiumHere();
    if (installed) return installed;
  }
  return stop('No Chromium found: install it, or name its program with CHROMIUM=/path/to/chromium.');
}

const isSource = file => /^(src|modules|assets)\//.test(file) || !/[/]|\.md$|^biome|^jest|^tsconfig/.test(file);

/** A fingerprint of everything that a bundle is made from. */
function sourcesHash() {
  const files = execFileSync('git', ['ls-files', '--cached', '--others', '--exclude-standard'], {
    cwd: root,
    encoding: 'utf8',
    maxBuffer: 64 * 1024 * 1024,
  })
    .split('\n')
    .filter(file => file && isSource(file) && !/\.test\.tsx?$/.test(file));
  const hash = createHash('sha256');
  for (const file of files) {
    if (existsSync(join(root, file))) hash.update(file).update(readFileSync(join(root, file)));
  }
  return hash.digest('hex');
}

/** Runs `build` unless the folder already holds what it makes from these sources. */
export async function buildOnce(folder, build) {
  const mark = join(root, folder, '.sources');
  const hash = sourcesHash();
  if (existsSync(mark) && readFileSync(mark, 'utf8') === hash) return false;
  await build();
  mkdirSync(join(root, folder), { recursive: true });
  writeFileSync(mark, hash);
  return true;
}
