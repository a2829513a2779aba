import { getFrom } from './endpoints';

export const SplitOrderDecisionTableApi = { getSplitOrderDecisionTable: getFrom('splitDecisionList') };
