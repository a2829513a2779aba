import { parseArgs } from 'node:util';

import { startSandbox } from './server';

const { values } = parseArgs({ options: { port: { type: 'string' }, app: { type: 'string' } } });
const port = Number(values.port ?? 8080);

startSandbox({ appFolder: values.app ?? 'dist/web', port }).then(
  ({ address }) => process.stdout.write(`The app runs at ${address}\n`),
  failure => {
    process.stderr.write(
      failure.code === 'EADDRINUSE'
        ? `Port ${port} is taken: stop what listens there, or choose another one with PORT=8090 npm start.\n`
        : `${failure}\n`,
    );
    process.exit(1);
  },
);
