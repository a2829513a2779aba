/*
 * Gathers the route groups of several features under one address. A request first passes the check
 * of x-api-key and siteId, then the token check, and only then reaches a group.
 */
import { credentials, validToken } from '@sandbox/access/credentials';
import { backend } from '@sandbox/serving/backend';

import { productsService } from './catalogue/catalogue';
import { notifications } from './notifications/notifications';
import { deliveryServices } from './orders/deliveries';
import { orderDesk } from './orders/placing';
import { photoTasks } from './photoTasks/photoTasks';
import { creditManagement } from './stores/credit';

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
