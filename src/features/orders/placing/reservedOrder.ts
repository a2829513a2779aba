import type { RequestConfig } from '@/api/types';
import { ORDER_STATUS } from '@/config/codes/orderVocabulary';
import { responseStatus } from '@/config/codes/responseStatus';
import { getRewardOrderDetailAction, updateRewardOrderAction } from '@/features/orders/requests';
import type { OrderRecord } from '@/features/orders/types';
import { getRewardPointsAction } from '@/features/session/stores/points';
import { whileLoading } from '@/features/session/whileLoading';
import { CreateRewardUpdate } from '@/pricing/loyalty/rewardOrder';
import { atMost } from '@/state/calls/atMost';
import { findArrived, ownNotes, replaceNote, userOf } from '@/state/sending/sendOnce';
import { type ReservedOrder, type SentNote, StorageService } from '@/state/storage/StorageService';
import type { AppThunk } from '@/state/types';

import { sentRewardOrders } from './sentOrders';

// Where money pays for missing points, an order holds its points until its payment has ended. Whatever keeps the back
// end from hearing of that end, the next order would be charged in money for those points. So the device remembers it.

const readAll = () => StorageService.getEncryptedItem('reservedOrders');

/** Changes what the device remembers for a store. Without a result it forgets. */
async function remember(storeId: string, change: (order?: ReservedOrder) => ReservedOrder | undefined): Promise<void> {
  const stored = await readAll();
  if (stored.kind === 'unreadable') return; // the other stores' orders may be there
  const { [storeId]: order, ...others } = stored.value ?? {};
  const changed = change(order);
  await StorageService.setEncryptedItem('reservedOrders', changed ? { ...others, [storeId]: changed } : others);
}

export const rememberReserved = (storeId: string, order: ReservedOrder) => atMost(remember(storeId, () => order));

/** The end that the back end is being told of. */
let telling: Promise<unknown> | undefined;

/** Tells the back end how the payment of a reserved order ended. Resolves whether it knows. */
export const endReservedOrderAction =
  (request: NonNullable<ReservedOrder['update']>, config: RequestConfig): AppThunk<Promise<boolean>> =>
  dispatch => {
    const { storeId } = config.sentFor;
    const noteEnd = (end: Pick<ReservedOrder, 'update' | 'isTold'>) =>
      atMost(
        remember(storeId, order => (order?.orderNumber === String(request.orderId) ? { ...order, ...end } : order)),
      );
    async function tell() {
      await noteEnd({ update: request });
      const { success } = await dispatch(updateRewardOrderAction({ request }, config));
      if (success) await noteEnd({ isTold: true });
      return success;
    }
    const told = tell();
    telling = told;
    return told;
  };

/** What the back end says of its end. Until then it waits for its payment, whatever that is called. */
export function endOf({ orderStatus }: Pick<OrderRecord, 'orderStatus'>): 'paid' | 'cancelled' | undefined {
  switch (orderStatus?.toLowerCase()) {
    case ORDER_STATUS.DELIVERED:
      return 'paid';
    case ORDER_STATUS.CANCELLED:
    case ORDER_STATUS.REJECTED:
    case ORDER_STATUS.FAILED:
      return 'cancelled';
    default:
      return undefined;
  }
}

/** An earlier order of the same bag goes on to its payment. */
type Settlement =
  | { kind: 'free' }
  | { kind: 'unpaid'; order: ReservedOrder }
  /** With a business code where there is more to say than that. */
  | { kind: 'failed'; code?: string };

/** Ends the order, unless the back end has done so by itself, or the user can go on with it. */
const settle =
  (order: ReservedOrder, config: RequestConfig): AppThunk<Promise<Settlement>> =>
  async (dispatch, getState) => {
    const { orderNumber, update, user, edition } = order;
    const answer = await dispatch(getRewardOrderDetailAction({ orderNumber }, config));
    if (!answer.success) return { kind: 'failed' };
    const record = answer.data.orders?.[0];
    if (!record) return { kind: 'free' };
    const end = endOf(record);
    const isSameBag = user === userOf(getState()) && edition === getState().rewardCart.changes;
    if (isSameBag && !update && end !== 'cancelled') return { kind: 'unpaid', order };
    const isEnded =
      end || (await dispatch(endReservedOrderAction(update ?? CreateRewardUpdate({ orderNumber }, {}), config)));
    return { kind: isEnded ? 'free' : 'failed' };
  };

/** The order whose own answer was lost. `sent` is what was remembered of the store's last one, which may be another. */
async function findUntold(
  sent: ReservedOrder | undefined,
  notes: readonly SentNote[],
  config: RequestConfig,
): Promise<ReservedOrder | 'unknown' | undefined> {
  const arrived = await findArrived(sentRewardOrders, notes, config);
  if (!arrived || arrived === 'unknown') return arrived;
  const { user, edition, points } = arrived.note;
  const address = sent?.user === user && sent.edition === edition ? sent.address : undefined;
  const order = { user, edition, points, address, orderNumber: String(arrived.entry.orderNumber) };
  await rememberReserved(config.sentFor.storeId, order);
  await replaceNote(sentRewardOrders, config, arrived.note);
  return order;
}

const freeBalance =
  (notes: readonly SentNote[], config: RequestConfig): AppThunk<Promise<Settlement>> =>
  async dispatch => {
    const { storeId } = config.sentFor;
    await telling;
    const reserved = (await readAll()).value?.[storeId];
    const order = reserved?.orderNumber ? reserved : await findUntold(reserved, notes, config);
    if (order === 'unknown') return { kind: 'failed', code: responseStatus.MAY_HAVE_ARRIVED };
    const settlement = order && !order.isTold ? await dispatch(settle(order, config)) : undefined;
    if (settlement && settlement.kind !== 'free') return settlement;
    if (!(await dispatch(getRewardPointsAction({ storeId }, config)))) return { kind: 'failed' };
    await atMost(remember(storeId, () => undefined));
    return { kind: 'free' };
  };

const freeInTime = whileLoading((notes: readonly SentNote[], config) => async (dispatch): Promise<Settlement> => {
  const settlement = await atMost(dispatch(freeBalance(notes, config)));
  return settlement ?? { kind: 'failed' };
});

/**
 * For a checkout of the bag, before anything is priced: an earlier order that still holds points is gone on with or
 * ended, and then the balance is loaded.
 */
export const settleReservedOrderAction =
  (_: undefined, config: RequestConfig): AppThunk<Promise<Settlement>> =>
  async (dispatch, getState) => {
    const reserved = (await readAll()).value?.[config.sentFor.storeId];
    const notes = ownNotes(sentRewardOrders, config, getState()).filter(({ points }) => points !== undefined);
    const isFree = !reserved?.orderNumber && notes.length === 0 && getState().user.userRewardPointsCalled;
    return isFree ? { kind: 'free' } : dispatch(freeInTime(notes, config));
  };
