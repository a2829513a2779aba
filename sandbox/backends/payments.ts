import { backend } from '@sandbox/backend';
import { credentials, validToken } from '@sandbox/credentials';

/** The payment gateway. */
export const payments = backend().use(credentials('authorization', 'country'), validToken);
