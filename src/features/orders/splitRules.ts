/*
 * Fetches the table that decides how baskets are split and hands it to the order slice in two
 * steps: first the whole table, then the one rule that fits the current store. As the rule has an
 * action of its own, it can be set again without another request.
 */
import { outcome } from '@/api/outcome';
import { SplitOrderDecisionTableApi } from '@/api/services/orderPreparation';
import { listOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import type { SplitRule } from '@/pricing/basket/types';
import { generateSplitDecisionRule } from '@/pricing/basket/warehouses';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { showFailureAction } from '@/state/popups/overlay';
import { SPLIT_ORDER_DECISION_TABLE_ERROR, SPLIT_RULE_SUCCESS } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';

import { SPLIT_ORDER_DECISION_TABLE_SUCCESS } from './actionTypes';

const loaded = (rules: SplitRule[]) => ({ type: SPLIT_ORDER_DECISION_TABLE_SUCCESS, payload: rules });

export type SplitRulesAction = ReturnType<typeof loaded>;

/**
 * No matching rule is stored as null, never as undefined.
 */
export const updateSplitRuleAction = (rule?: SplitRule | null) => ({ type: SPLIT_RULE_SUCCESS, payload: rule ?? null });

/** Loads the market's split rules and chooses the current store's. Resolves all of them, nothing when it failed. */
export const getSplitOrderDecisionTableAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<SplitRule[] | undefined>> =>
  async (dispatch, getState) => {
    const answer = await outcome(SplitOrderDecisionTableApi.getSplitOrderDecisionTable<SplitRule[]>(config), listOf());
    // An outdated answer ends here, before it can change the state or show a failure.
    if (!isStillWanted(config, getState())) return undefined;
    if (!answer.ok) {
      dispatch({ type: SPLIT_ORDER_DECISION_TABLE_ERROR, payload: answer.message });
      dispatch(showFailureAction(answer));
      return undefined;
    }
    dispatch(loaded(answer.data));
    // The store is read after the wait, so the rule fits the store selected now, not the one at
    // the start of the call.
    dispatch(updateSplitRuleAction(generateSplitDecisionRule(answer.data, getState().store.currentStore)));
    return answer.data;
  };
