/*
 * Builds and starts the Android app on a connected phone, together with the sandbox it talks to.
 * Settings come first, then the checks for the SDK and Java, the port and the generated project;
 * the sandbox and the app finally run side by side. A step that fails goes to stop with a
 * sentence.
 */
import { existsSync } from 'node:fs';
import { homedir } from 'node:os';
import { join } from 'node:path';

import { run, runInTerminal } from './run.mjs';
import { checkNode, installPackages, stop } from './setup.mjs';

checkNode();
installPackages();

const port = process.env.PORT ?? '8080';

async function need(running, sentence) {
  const { code, output } = await running;
  if (code !== 0) stop(`${output}${sentence ?? ''}`.trim());
}

// Without a market, the empty name makes writeSettings exit with 1, and need stops here too.
await need(run('tsx', ['sandbox/writeSettings.ts', process.argv[2] ?? '', `http://localhost:${port}`]));

const usualPlaces = ['Android/Sdk', 'Library/Android/sdk', 'AppData/Local/Android/Sdk'];
/**
 * The environment variables win over the usual places, but a folder counts only if it contains
 * platform-tools.
 */
const sdk = [
  process.env.ANDROID_HOME,
  process.env.ANDROID_SDK_ROOT,
  ...usualPlaces.map(at => join(homedir(), at)),
].find(folder => folder && existsSync(join(folder, 'platform-tools')));
if (!sdk) {
  stop(
    'No Android SDK found: install Android Studio, or its command-line tools with "platform-tools", and a JDK 17. ' +
      "Then name the SDK's folder with ANDROID_HOME.",
  );
}

// Any version will do to start Gradle, which finds the right one by itself.
const java = process.env.JAVA_HOME ? join(process.env.JAVA_HOME, 'bin', 'java') : 'java';
if ((await run(java, ['-version'])).code !== 0) {
  stop('No Java runs here: install a JDK 17, and name its folder with JAVA_HOME where it is not on the PATH.');
}

// This makes localhost on the phone lead to the same port on this computer, as the origin in the
// settings expects.
await need(
  run(join(sdk, 'platform-tools', 'adb'), ['reverse', `tcp:${port}`, `tcp:${port}`]),
  'Connect one phone with USB debugging switched on, or start one emulator, then run the command again.',
);

// A project that is there already may be another market's.
process.stdout.write('Generating the Android project …\n');
await need(run('expo', ['prebuild', '--platform', 'android', '--clean', '--no-install'], { CI: '1' }));

// Whichever ends first takes the other with it.
const ended = new AbortController();
process.exitCode = await Promise.race([
  runInTerminal('tsx', ['sandbox/main.ts', '--port', port, '--phone'], {}, ended.signal),
  runInTerminal('expo', ['run:android'], { ANDROID_HOME: sdk }, ended.signal),
]);
ended.abort();
