import { backend } from '@sandbox/backend';
import { forStore } from '@sandbox/credentials';

/** The challenges of a store. */
export const perfectStore = backend().get('/storeexecution/:storeId', forStore, context => context.json({ data: [] }));
