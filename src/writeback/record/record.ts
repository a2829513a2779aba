import { getAppRegion, getSector } from '@/config/byMarket/appRegion';
import type { SiteId } from '@/config/markets';
import type { Customer } from '@/features/session/types';
import type { Id } from '@/pricing/products/types';

import type { Suggestion, WriteBackAction } from './actions';
import { guid } from './guid';

export interface WriteBackInput {
  version: string;
  channel: string;
  userId?: string;
  batchId?: Id | null;
  storeId: string;
  siteId: SiteId;
  agent: string;
  /** In UTC, "YYYY-MM-DD HH:mm:ss". */
  currentDateTime: string;
  originalRecommendation?: readonly Suggestion[];
}

/** What sending and queuing read of a record, whichever app made it. */
export interface WriteBackRecord {
  messageId: string;
  sector: string;
  traits: { appId?: string; actionName?: string; visitState?: string };
}

// The service is sent the fields in the order in which they stand here.

const getTraits = (input: WriteBackInput, actions: readonly WriteBackAction[]) => ({
  customerId: input.storeId,
  countryId: getAppRegion(input.siteId),
  companyId: input.storeId,
  appId: 'B2B Corvenet',
  updateUserId: input.userId,
  dismissDesc: 'Approved',
  storeInsightId: input.batchId ?? null,
  actions,
  originalRecommendation: input.originalRecommendation?.map(({ productId, suggestedUnits }) => ({
    productId,
    suggestedUnits: suggestedUnits?.toString(),
  })),
});

const prepareOptions = (traits: ReturnType<typeof getTraits>, input: WriteBackInput) => ({
  version: input.version,
  channel: input.channel,
  type: 'order',
  userId: input.userId,
  messageId: guid(),
  receivedAt: input.currentDateTime,
  sentAt: input.currentDateTime,
  timestamp: input.currentDateTime,
  customerRefNum: input.storeId,
  appCode: '102',
  sector: getSector(input.siteId),
  countryCode: getAppRegion(input.siteId),
  agent: input.agent,
  batchId: input.batchId ?? null,
  traits,
});

/** The report about one attempt to order. */
export const prepareWriteBackRequest = (input: WriteBackInput, actions: readonly WriteBackAction[] = []) =>
  prepareOptions(getTraits(input, actions), input);

export const getUserId = (customer: Pick<Customer, 'phone' | 'contact'> | undefined): string | undefined =>
  customer?.phone ?? customer?.contact?.find(store => store.default)?.mobile ?? undefined;
