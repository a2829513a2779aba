import type { VisaRewardType } from '@/config/codes/rewardTypes';
import type { AddressTypes } from '@/config/constants/orders';
import type { CustomAddress } from '@/features/session/types';
import { keyValueStore } from '@/platform/keyValueStore';
import { type Found, secrets } from '@/platform/secrets';

import { accessToken } from './accessToken';

/** Who receives cash rewards in place of the user. */
export interface Beneficiary {
  beneficiaryPhone: string;
  beneficiaryName: string;
  beneficiaryIDType: string;
  beneficiaryTaxID: string;
}

export interface SentPart {
  /** All that the user had chosen for it. What is personal stands here as a digest. */
  chosen: readonly string[];
  /** What tells it in the back end's list. */
  content: string;
  /** The ids of what was bought, where the content does not tell them. */
  products?: readonly string[];
  /** Of a basket's order: which of the two it can become. */
  warehouse?: 'Internal' | 'External';
}

/** What was chosen for a reward order beside the bag. Nothing personal: it is kept in the clear. */
export interface RewardChoices {
  /** Who pays cash out. */
  vendorId?: string | number;
  /** The cash goes to the other number that the screen offers. */
  isForOther?: boolean;
  address?: keyof typeof AddressTypes;
  format?: keyof typeof VisaRewardType;
  terms?: TermsTicks;
}

/** Which documents of a list were ticked, by their places. */
export interface TermsTicks {
  list: string;
  ticks: Readonly<Record<number, boolean>>;
}

/** What follows a basket's order, in its confirmation and in the reports. Nothing personal: it is kept in the clear. */
export interface OrderFacts {
  /** The way to pay and the user's note, as a digest. */
  choices: string;
  paymentType?: string;
  isPaidByCard: boolean;
  /** YYYY-MM-DD */
  deliveryDate?: string;
  /** Of its promotions. */
  points: number;
  /** Of all that the store's credit has to cover. */
  amount: number;
  hasSplitRule: boolean;
  /** By order: two for a basket that was split. */
  lines: readonly OrderedLine[][];
}

interface OrderedLine {
  item: { externalId?: string | number | null } | null;
  quantity: number;
  /** Its place in the suggested order. */
  displayRank?: number | null;
}

/** What was sent and may have arrived, although the user was told that it failed. */
export interface SentNote {
  /** Who sent it, by the account's id. */
  user: string;
  /** The state of what it was made of: once that was changed it is another one, also when it was changed back. */
  edition?: string | number;
  /** Two for a basket that became two orders. */
  parts: readonly SentPart[];
  /** To whom and where it goes, as a digest. */
  destination?: string;
  /** What the next try opens with. */
  choices?: RewardChoices;
  /** What it takes from the balance, where money pays for the rest. */
  points?: number;
  /** The points that the store had. */
  balance?: number;
  order?: OrderFacts;
  /** The ids that the device knew before: none of them is what was sent. */
  known: readonly string[];
  /** The list could not be had then, so it may hold others from before. */
  hasGaps?: boolean;
  /** In milliseconds since 1970. */
  at: number;
}

/** As an earlier version of the app may have left it. */
export interface KeptNote extends Omit<SentNote, 'known'> {
  known?: readonly string[];
  told?: readonly string[];
}

/** What the device keeps in the clear. The access token has an owner of its own and must never be here. */
interface StoredValues {
  'rememberMe.mobile': string;
  'rememberMe.email': string;
  /** The user still has to choose one of several stores. */
  storeSelector: boolean;
  shownOnboardingModal: boolean;
  RecentSearch: string[];
  RecentNotificationSearch: string[];
  beneficiaryDetail: Beneficiary;
  /** For undoing a removal. */
  beneficiaryDetailBackUp: Beneficiary;
  /** The id of the account that saved both. */
  beneficiaryAccount: string;
  firstTimeInstall: 'true';
  isinstallFirstTimeCleanUp: 'true';
  /** When the consent manager was opened, as a date-time text. */
  trustArcAuthStartDate: string;
  permissionNotification: boolean;
  permissionDataCamera: PhotoPermission;
  permissionDataGallery: PhotoPermission;
  /** While the camera is open: what for, and since when, in milliseconds since 1970. */
  photoUnderWay: { photoOf: string; since: number };
  CUSTOMER_SERVICE_PENDING_FEEDBACK_LAST_CHECK: string;
  /** By phone number: when its code lock began, in milliseconds since 1970. */
  [currentTime: `currentTime${string}`]: number;
  /** By phone number: how many wrong codes were entered. */
  [lockTime: `lockTime${string}`]: number;
  /** A screen reported a code lock. */
  description: boolean;
  /** By list and store. */
  [unanswered: `unanswered.${string}`]: readonly KeptNote[];
  /** By list and store: the ids that the device knows, not only what the user was told of; the newest ones first. */
  [told: `told.${string}`]: readonly string[];
}

interface PhotoPermission {
  cameraAccess: boolean;
  permission: string;
  firstTime: boolean;
}

/** An order of rewards whose payment has not ended for the back end: until then it holds points of its store. */
export interface ReservedOrder extends Pick<SentNote, 'user' | 'edition' | 'points'> {
  /** '' until its answer is there. */
  orderNumber: string;
  /** Where it goes, when that is not the store. */
  address?: CustomAddress;
  /** What the back end has to be told of its end. A payment's result can hold the codes of the rewards. */
  update?: { orderId?: string | number };
  /** The back end knows. A balance from before that is too low. */
  isTold?: boolean;
}

interface SecretValues {
  'rememberMe.password': string;
  /** By store. */
  reservedOrders: Readonly<Record<string, ReservedOrder>>;
}

/** JSON texts by key. */
let cache = new Map<string, string>();
/** What this run has written or removed, so that a fill can't bring older values back. */
const changed = new Set<string>();
let isFilled = false;

function parsed(text: string | null | undefined) {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}

/** Nothing for null, undefined and what can't become JSON. */
function textOf(value: unknown): string | undefined {
  try {
    return value == null ? undefined : JSON.stringify(value);
  } catch {
    return undefined;
  }
}

/**
 * The small values that outlive a restart, read without waiting from a copy in memory.
 * What the device fails to do is nobody's business here: no call throws or rejects.
 */
export const StorageService = {
  getLocalItem<Key extends keyof StoredValues>(key: Key): StoredValues[Key] | null {
    return parsed(cache.get(key));
  },

  /** Resolves when the device has it; reads see it at once. Null and undefined leave the old value. */
  async setLocalItem<Key extends keyof StoredValues>(key: Key, value: StoredValues[Key] | null | undefined) {
    const text = textOf(value);
    if (text === undefined) return;
    cache.set(key, text);
    changed.add(key);
    await keyValueStore.set(key, text).catch(() => {});
  },

  async removeLocalItem(key: keyof StoredValues): Promise<void> {
    cache.delete(key);
    changed.add(key);
    await keyValueStore.remove(key).catch(() => {});
  },

  /** Empties the whole device store, the kept state included. */
  async clearLocalStorage(): Promise<void> {
    cache = new Map();
    await keyValueStore.clear().catch(() => {});
  },

  /** Whether the copy in memory has what the device keeps. Before that a missing value says nothing. */
  isFilled: () => isFilled,

  /** Fills the copy in memory when the app starts. */
  async cloneToCache(): Promise<void> {
    const before = cache;
    try {
      const keys = (await keyValueStore.getAllKeys()).filter(key => !key.includes('persist'));
      const texts = await keyValueStore.getMany(keys);
      if (cache !== before) return; // emptied meanwhile

      const filled = new Map<string, string>();
      keys.forEach((key, index) => {
        const text = texts[index];
        if (text) filled.set(key, text);
      });
      // Last, because this run may have changed values while the device was read.
      for (const key of changed) {
        const text = cache.get(key);
        if (text) filled.set(key, text);
        else filled.delete(key);
      }
      cache = filled;
      isFilled = true;
    } catch {
      // The copy stays as it is.
    }
  },

  async getEncryptedItem<Key extends keyof SecretValues>(key: Key): Promise<Found<SecretValues[Key]>> {
    const stored = await secrets.read(key);
    if (stored.kind !== 'found') return stored;
    const value = parsed(stored.value);
    return value === null ? { kind: 'absent' } : { kind: 'found', value };
  },

  async setEncryptedItem<Key extends keyof SecretValues>(key: Key, value: SecretValues[Key] | null | undefined) {
    const text = textOf(value);
    if (text !== undefined) await secrets.write(key, text).catch(() => {});
  },

  async removeEncryptedStorage(key: keyof SecretValues): Promise<void> {
    await secrets.remove(key).catch(() => {});
  },

  /** Takes the access token too. */
  async clearEncryptedStorage(): Promise<void> {
    await accessToken.remove();
    await secrets.clear().catch(() => {});
  },
};
