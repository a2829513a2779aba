import { keyValueStore } from '@/platform/keyValueStore';
import { lateFields } from '@/platform/lateFields';
import { leaving } from '@/platform/leaving';
import { withSoundContent } from '@/state/global/contentEntries';
import { SETTLE_BASKET, type SharedAction } from '@/state/sharedActionTypes';
import type { RootState } from '@/state/types';
import { isRecord } from '@/utils/isRecord';

import { parseShared, stringifyShared } from './sharedRecords';

/** The slices that outlive a restart, each with its fields that do not: secrets, and what is loaded anew anyway. */
const leftOut = {
  global: ['loading', 'storeContentLoad'],
  user: ['signIn', 'userData', 'recoveryToken', 'stateToken'],
  cart: [],
  product: ['products', 'depositsProduct', 'selectedBrandProducts', 'loading', 'hasFailed', 'haveSuggestionsFailed'],
  productCart: ['extraData', 'dataLoaded'],
  productCategories: [],
  search: ['searchedNotificationList', 'searchedProductList'],
  store: [],
  rewardCart: ['formattedRewards'],
  tutorial: [],
} as const satisfies { [Slice in keyof RootState]?: readonly (keyof RootState[Slice])[] };

type KeptSlice = keyof typeof leftOut;

const isKept = (slice: string): slice is KeptSlice => slice in leftOut;
const keptSlices = Object.keys(leftOut).filter(isKept);

/** The storage service passes over keys that contain "persist". */
const keyOf = (slice: KeptSlice) => `persist:root:${slice}`;

const failedStartsKey = 'persist:failedStarts';

/** Notes how many starts in a row have not got to a first screen that stands, this one included. */
export const noteFailedStarts = (count: number): Promise<void> =>
  keyValueStore.set(failedStartsKey, String(count)).catch(() => {});

const writeDelay = 1000;

function recordIn(text: string | null | undefined): object {
  if (!text) return {};
  try {
    const value = parseShared(text);
    return isRecord(value) ? value : {};
  } catch {
    return {};
  }
}

function isOfKind(start: unknown, kept: unknown): boolean {
  if (Array.isArray(start)) return Array.isArray(kept);
  return !isRecord(start) || isRecord(kept);
}

/**
 * A field that starts as a list or a record is always one. Whatever else was kept in it would stop every start. An
 * earlier version of the app can have kept one that is left out by now.
 */
function restored(initial: object, kept: object, dropped: readonly string[]): object {
  const starts = new Map<string, unknown>(Object.entries(initial));
  const sound = Object.entries(kept).filter(
    ([field, value]) => !dropped.includes(field) && isOfKind(starts.get(field), value),
  );
  return { ...initial, ...Object.fromEntries(sound) };
}

interface LastRun {
  /** As it was left. What was not kept, or can't be read, is as the initial state has it. */
  state: RootState;
  failedStarts: number;
}

export async function readLastRun(initial: RootState): Promise<LastRun> {
  const [failedStarts, ...texts] = await keyValueStore
    .getMany([failedStartsKey, ...keptSlices.map(keyOf)])
    .catch(() => []);
  const kept = keptSlices.map(
    (slice, index) => [slice, restored(initial[slice], recordIn(texts[index]), leftOut[slice])] as const,
  );
  const state: RootState = { ...initial, ...Object.fromEntries(kept) };
  return { state: { ...state, global: withSoundContent(state.global) }, failedStarts: Number(failedStarts) || 0 };
}

function keptFields(state: RootState, slice: KeptSlice): [field: string, value: unknown][] {
  const dropped: readonly string[] = leftOut[slice];
  return Object.entries(state[slice]).filter(([field]) => !dropped.includes(field));
}

/** A spinner that comes and goes is no reason to write all texts or the whole basket again. */
function hasChanged(state: RootState, written: RootState, slice: KeptSlice): boolean {
  if (state[slice] === written[slice]) return false;
  const before = new Map(keptFields(written, slice));
  const now = keptFields(state, slice);
  return now.length !== before.size || now.some(([field, value]) => value !== before.get(field));
}

function textOf(state: RootState, slice: KeptSlice): string {
  const kept = Object.fromEntries(keptFields(state, slice));
  // Looking at every field takes its time: the other slices have nothing to gain by it.
  return slice === 'productCart' ? stringifyShared(kept) : JSON.stringify(kept);
}

interface StateSource {
  getState(): RootState;
  dispatch(action: SharedAction): void;
  subscribe(listener: () => void): void;
}

let writeNow = async () => {};

/** For what the next start must not go without. Resolves when the device has all that has changed, or can't keep it. */
export const keepNow = (): Promise<void> => writeNow();

/**
 * Writes each kept slice that changed, at most once a second, and at once when the user leaves the app. `written` is
 * what the device has.
 */
export function keepSlices(store: StateSource, written = store.getState()): void {
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function write() {
    // It waits for a frame, and an app that is out of sight draws none.
    if (store.getState().productCart.waitingChange) store.dispatch({ type: SETTLE_BASKET });
    clearTimeout(timer);
    timer = undefined;
    const state = store.getState();
    const changed = keptSlices.filter(slice => hasChanged(state, written, slice));
    written = state;
    if (changed.length === 0) return;
    await keyValueStore.setMany(changed.map(slice => [keyOf(slice), textOf(state, slice)])).catch(() => {});
  }

  writeNow = write;
  store.subscribe(() => {
    timer ??= setTimeout(write, writeDelay);
  });
  leaving.listen(() => {
    lateFields.countAll();
    write();
  });
}
