/*
 * Calls orderInMarkets with 0, in a file Jest can run in parallel.
 */
import { orderInMarkets } from './orderInMarkets';

orderInMarkets(0);
