import { backend } from '@sandbox/backend';
import { credentials, validToken } from '@sandbox/credentials';

/** Customer support; its paths begin with the application's id. */
export const support = backend()
  .use(credentials('authorization'), validToken)
  .use(async (context, next) => {
    if (context.req.query('apiVersion') !== 'v1.0') {
      return context.json({ message: 'The query needs apiVersion=v1.0.' }, 400);
    }
    await next();
  });
