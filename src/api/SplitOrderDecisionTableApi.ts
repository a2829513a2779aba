/*
 * Fetches the table for splitting orders from `splitDecisionList` through `getFrom`.
 */
import { getFrom } from './clients/endpoints';

export const SplitOrderDecisionTableApi = { getSplitOrderDecisionTable: getFrom('splitDecisionList') };
