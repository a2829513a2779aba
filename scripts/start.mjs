/*
 * Prepares Node and the packages, builds the browser app when its sources have changed, then runs
 * the sandbox server in this terminal and takes over its exit code.
 */
import { exportFor, runInTerminal } from './run.mjs';
import { buildOnce, checkNode, installPackages, stop } from './setup.mjs';

checkNode();
installPackages();

await buildOnce('dist/web', async () => {
  process.stdout.write('Building the app for the browser …\n');
  const { code, output } = await exportFor('web', 'dist/web');
  // Ends the process before `buildOnce` writes its mark, so the next start builds again.
  if (code !== 0) stop(`${output}\nThe browser build failed: the lines above say why.`);
});

process.exitCode = await runInTerminal('tsx', ['sandbox/main.ts', '--port', process.env.PORT ?? '8080']);
