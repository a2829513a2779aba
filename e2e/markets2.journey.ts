/*
 * Calls orderInMarkets with 1, as a test file of its own.
 */
import { orderInMarkets } from './orderInMarkets';

orderInMarkets(1);
