/*
 * Runs the bundler and the sandbox server side by side for development, and waits until either of
 * them ends.
 */
import { runInTerminal } from './run.mjs';
import { checkNode, installPackages } from './setup.mjs';

checkNode();
installPackages();

const port = Number(process.env.PORT ?? 8080);
/**
 * With `PORT` at 8080 the bundler listens on 8081, and the sandbox is told so.
 */
const bundlerPort = port + 1;
await Promise.race([
  runInTerminal('expo', ['start', '--web', '--localhost', '--port', String(bundlerPort)], {
    CI: '',
    BROWSER: 'none',
    EXPO_NO_DOTENV: '1',
  }),
  runInTerminal('tsx', ['sandbox/main.ts', '--port', String(port), '--bundler', `http://localhost:${bundlerPort}`]),
]);
