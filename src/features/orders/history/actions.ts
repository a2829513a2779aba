/*
 * Loads pages of orders, sales history and reward orders into the store, and hands single orders
 * or redeemed rewards to a caller that waits for them. Each of the three lists has its own
 * PagedList, which lives as long as the module and through which its page requests go. The loaders
 * check a reply against orderPageShape, drop it when it is no longer wanted, and resolve null when
 * they have nothing to hand on. Orders get their amounts from UpdateDeliveryPrice, while reward
 * orders are flattened into lines.
 */
import * as v from 'valibot';

import { outcome } from '@/api/outcome';
import { AllOrdersAPI, SalesHistoryOrders, SalesHistoryOrdersDetails } from '@/api/services/orderHistory';
import { anyList, listOf, recordOf } from '@/api/shapes';
import type { RequestConfig } from '@/api/types';
import {
  CLEAR_EASY_ORDER,
  ORDER_ERROR,
  ORDER_SUCCESS,
  ORDER_UPDATE_SUCCESS,
  REWARD_HISTORY_CLEAR,
  REWARD_HISTORY_SUCCESS,
  SALES_HISTORY_LOAD_MORE_UPDATE,
  SALES_HISTORY_ORDER_ERROR,
  SALES_HISTORY_ORDER_SUCCESS,
} from '@/features/orders/actionTypes';
import type { FreeGoodReward, OrderPage, OrderQuery, OrderRecord, RewardOrderPage } from '@/features/orders/types';
import type { Id } from '@/pricing/products/types';
import { isStillWanted } from '@/state/calls/isStillWanted';
import { PagedList } from '@/state/calls/pagedList';
import { showFailureAction } from '@/state/popups/overlay';
import { REWARD_ORDER_PRODUCTS } from '@/state/sharedActionTypes';
import type { AppThunk } from '@/state/types';

import { asFreeGoods, rewardLinesOf } from './detail/rewardLines';
import { UpdateDeliveryPrice } from './orderAmounts';

/**
 * The lists may be null or left out, so whatever reads a page has to cope with that: rewardLinesOf
 * falls back to no lines, and rewardPageLoaded to a count of 0.
 */
export const orderPageShape = recordOf({
  orders: v.nullish(listOf({ items: v.nullish(listOf()) })),
  rewardType: v.nullish(anyList),
});

/**
 * All that loadPage has to know of a list: its pager, its request, and the action types for a
 * first page, a further page and a failure. salesHistory has the same fields, so one loader serves
 * both.
 */
const orderList = {
  pages: new PagedList(),
  get: AllOrdersAPI.getOrder,
  first: ORDER_SUCCESS,
  further: ORDER_UPDATE_SUCCESS,
  failed: ORDER_ERROR,
};

const salesHistory = {
  pages: new PagedList(),
  get: SalesHistoryOrders.getSalesHistoryOrders,
  first: SALES_HISTORY_ORDER_SUCCESS,
  further: SALES_HISTORY_LOAD_MORE_UPDATE,
  failed: SALES_HISTORY_ORDER_ERROR,
};

type List = typeof orderList | typeof salesHistory;

/**
 * Kept apart from the pager of orderList although both lists ask AllOrdersAPI.getOrder, so that
 * starting one over is not a call on the other.
 */
const rewardPages = new PagedList();

/**
 * The counts differ in what they count. Two orders of three items each give 6 entries in
 * rewardsData and a rewardOrderCount of 2, while totalItems comes from the metadata and may cover
 * more than this page.
 */
const rewardPageLoaded = ({ orders, metadata, rewardTypeCount, rewardType }: RewardOrderPage) => ({
  type: REWARD_HISTORY_SUCCESS,
  payload: {
    rewardsData: rewardLinesOf(orders),
    totalItems: metadata?.totalItems ?? 0,
    rewardTypeCount: rewardTypeCount ?? 0,
    rewardOrderCount: orders?.length ?? 0,
    rewardTypes: rewardType ?? [],
  },
});

export type HistoryAction =
  | { type: List['first' | 'further']; payload: { orders: OrderRecord[]; totalItems: number } }
  | { type: List['failed'] | typeof CLEAR_EASY_ORDER | typeof REWARD_HISTORY_CLEAR }
  | ReturnType<typeof rewardPageLoaded>;

export const clearEasyOrderAction = (): AppThunk => dispatch => {
  orderList.pages.startOver();
  dispatch({ type: CLEAR_EASY_ORDER });
};

export const clearRewardHistoryAction = (): AppThunk => dispatch => {
  rewardPages.startOver();
  dispatch({ type: REWARD_HISTORY_CLEAR });
};

/**
 * The pager may resolve nothing, and that ends as null without an action, just like an answer that
 * came too late to be wanted.
 */
const loadPage =
  (
    list: List,
    query: OrderQuery,
    config: RequestConfig,
    enableNetPrice?: boolean,
  ): AppThunk<Promise<OrderPage | null>> =>
  async (dispatch, getState) => {
    // Here loadMore marks a further page. Reward pages go by the offset instead, where 0 or none
    // means the first.
    const isFirst = !query.loadMore;
    const answer = await list.pages.page(isFirst, () => outcome(list.get<OrderPage>(query, config), orderPageShape));
    if (!answer || !isStillWanted(config, getState())) return null;
    if (!answer.ok) {
      // The failure type has no payload and speaks for the whole list, so a further page that
      // fails must not send it.
      dispatch(isFirst ? { type: list.failed } : showFailureAction(answer));
      return null;
    }
    const orders = UpdateDeliveryPrice(answer.data.orders, config.API_SITE_ID, enableNetPrice);
    const totalItems = answer.data.metadata?.totalItems ?? 0;
    dispatch({ type: isFirst ? list.first : list.further, payload: { orders, totalItems } });
    // The caller gets the same orders that went into the store, with their amounts worked out, in
    // place of the raw ones.
    return { ...answer.data, orders };
  };

const askForRewards = (query: OrderQuery, config: RequestConfig) =>
  outcome(AllOrdersAPI.getOrder<RewardOrderPage>(query, config), orderPageShape);

const loadRewardPage =
  (query: OrderQuery, config: RequestConfig): AppThunk<Promise<RewardOrderPage | null>> =>
  async (dispatch, getState) => {
    const isFirst = !query.offset;
    const answer = await rewardPages.page(isFirst, () => askForRewards(query, config));
    if (!answer || !isStillWanted(config, getState())) return null;
    // First and further pages are stored under the same action type, so the clearing has to come
    // before a first page is stored. It also comes before the check for failure, so a first page
    // that fails clears the rewards of the earlier query as well.
    if (isFirst) dispatch({ type: REWARD_HISTORY_CLEAR });
    if (!answer.ok) {
      if (!isFirst) dispatch(showFailureAction(answer));
      return null;
    }
    dispatch(rewardPageLoaded(answer.data));
    return answer.data;
  };

/** Nobody waits for these, so a failure is not shown. */
const loadFreeGoods =
  (query: OrderQuery, config: RequestConfig): AppThunk<Promise<FreeGoodReward[] | null>> =>
  async (dispatch, getState) => {
    // Goes past rewardPages, so this request takes no part in the paging of the reward list.
    const answer = await askForRewards(query, config);
    if (!answer.ok || !isStillWanted(config, getState())) return null;
    const freeGoods = asFreeGoods(rewardLinesOf(answer.data.orders));
    dispatch({ type: REWARD_ORDER_PRODUCTS, payload: freeGoods });
    return freeGoods;
  };

/**
 * Loads a page of orders, a page of reward orders, or the redeemed rewards that can go into the basket. Resolves
 * what it stored, null when it stored nothing. It tells the user only of a further page that failed: a list tells of its
 * first one itself.
 */
export function getAllOrdersAction(
  { freeGoodRewardFlag, ...query }: OrderQuery & { freeGoodRewardFlag?: boolean },
  config: RequestConfig,
): AppThunk<Promise<OrderPage | RewardOrderPage | FreeGoodReward[] | null>> {
  // The flag for free goods was split off above, so it is not sent with the query, and it matters
  // for reward orders only. enableNetPrice is passed on and also stays in the query.
  if (query.orderType !== 'REWARDS') return loadPage(orderList, query, config, query.enableNetPrice);
  return freeGoodRewardFlag ? loadFreeGoods(query, config) : loadRewardPage(query, config);
}

/** Its amounts never follow the switch for net prices. */
export const getSalesHistoryOrdersAction = (query: OrderQuery, config: RequestConfig) =>
  loadPage(salesHistory, query, config);

/** Resolves one order of the sales history as a page, null when it can't be had. */
export const getSalesHistoryOrderDetailsAction =
  (
    { id, enableNetPrice }: { id: Id; enableNetPrice?: boolean },
    config: RequestConfig,
  ): AppThunk<Promise<OrderPage | null>> =>
  async (_dispatch, getState) => {
    const answer = await outcome(
      SalesHistoryOrdersDetails.getSalesHistoryOrdersDetails<OrderPage>({ id }, config),
      orderPageShape,
    );
    if (!answer.ok || !isStillWanted(config, getState())) return null;
    // Nothing is dispatched here: the order reaches the caller only, and the store is read just to
    // see whether it is still wanted.
    return { ...answer.data, orders: UpdateDeliveryPrice(answer.data.orders, config.API_SITE_ID, enableNetPrice) };
  };
