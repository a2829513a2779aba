/*
 * Calls orderInMarkets with 2, apart from the files for 0 and 1.
 */
import { orderInMarkets } from './orderInMarkets';

orderInMarkets(2);
