import { randomUUID } from 'node:crypto';
import { credentials, signedIn, validToken } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';

const verificationTexts = `name streetNumber streetAddress1 streetAddress2 zipcode colony city stateId municipalId
  landmarkReference telephoneNumber mobileNumber dalveroUid`.split(/\s+/);

/** Customer support; its paths begin with the application's id. */
export const support = backend()
  .use(credentials('authorization'), validToken)
  .use(async (context, next) => {
    if (context.req.query('apiVersion') !== 'v1.0') {
      return context.json({ message: 'The query needs apiVersion=v1.0.' }, 400);
    }
    await next();
  })
  // With an application id that ends in a slash, the path arrives with two.
  .on('POST', ['/:application/register/:storeId', '/:application//register/:storeId'], signedIn, async context => {
    const storeId = context.req.param('storeId');
    if (!context.get('user').customer.contact.some(store => store.storeId === storeId)) {
      return context.json({ message: "This store is not the user's." }, 403);
    }
    const body = await context.req.json<Record<string, unknown>>();
    const isWhole = body.businessOperationId === 1 && verificationTexts.every(name => typeof body[name] === 'string');
    return isWhole && body.dalveroUid === storeId
      ? context.json({ registrationId: randomUUID() })
      : context.json({ message: 'A field is missing or wrong.' }, 400);
  });
