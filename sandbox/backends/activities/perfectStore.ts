import { backend } from '@sandbox/backend';
import { forStore } from '@sandbox/credentials';

/** The challenges of a store. */
export const perfectStore = backend().get(
  '/:kind{storeexecution|firstposition|musthaveproducts|racksandcoolers}/:storeId',
  forStore,
  context => context.json({ data: [] }),
);
