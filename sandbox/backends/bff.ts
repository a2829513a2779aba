import { backend } from '@sandbox/backend';
import { credentials, validToken } from '@sandbox/credentials';

import { photoTasks } from './activities/photoTasks';
import { productsService } from './catalogue/catalogue';
import { creditManagement } from './credit';
import { notifications } from './notifications';
import { deliveryServices } from './orders/deliveries';
import { orderDesk } from './orders/placing';

const bothTokens = credentials('okta-accesstoken', 'authorization');

/** The aggregation back end. Its routes differ in where they look for the token. */
export const bff = backend()
  .use(credentials('x-api-key', 'siteId'), validToken)
  .route('/', creditManagement)
  .route('/', deliveryServices)
  .route('/', orderDesk('/orders'))
  .route('/', photoTasks)
  .route('/', productsService)
  .use('/wmr-service/*', bothTokens)
  .route('/', notifications({ list: '/wmr-service', read: '/wmr-service/processRead' }));
