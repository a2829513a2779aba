/*
 * Reads the command line, starts the sandbox and prints its address, or reports why it could not
 * start and ends with code 1.
 */
import { parseArgs } from 'node:util';

import { startSandbox } from './server';

const { values } = parseArgs({
  options: {
    port: { type: 'string' },
    app: { type: 'string' },
    bundler: { type: 'string' },
    phone: { type: 'boolean' },
  },
});
const port = Number(values.port ?? 8080);

/**
 * A bundler wins over a folder when both are given; without either, the build in dist/web is
 * served.
 */
const app = values.bundler ? { bundler: values.bundler } : { folder: values.app ?? 'dist/web' };

startSandbox({ app, port }).then(
  ({ address }) => {
    // For a phone alone no browser build may stand.
    if (!values.phone) process.stdout.write(`The app runs at ${address}\n`);
  },
  failure => {
    // A taken port is the one failure with advice of its own.
    process.stderr.write(
      failure.code === 'EADDRINUSE'
        ? `Port ${port} is taken: stop what listens there, or choose another one with PORT=8090 npm start.\n`
        : `${failure}\n`,
    );
    process.exit(1);
  },
);
