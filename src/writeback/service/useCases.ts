import type { WriteBackRecord } from '@/writeback/record/record';

/** A kind of record, and the mutation that takes it. */
export interface UseCase {
  operation: string;
  argument: string;
  /** A record is of this kind when its traits name one of either list. */
  actionNames?: readonly unknown[];
  visitStates?: readonly unknown[];
}

const heroProducts = ['HeroSKU', 'Guarantee Hero SKU Products', 'Guarantee Innovation Products'];
const easyOrder = ['Secure Purchase with Easy Order'];
const visit = ['Check-Out', 'Check-In', 'Cancel Visit'];

// The first that fits holds. Single records and lists differ in what fits, and in their order.

const ofSingle: readonly UseCase[] = [
  { operation: 'createBDRHeroSKUWriteback', argument: 'bdrHeroSkuWBDto', actionNames: heroProducts },
  { operation: 'createBDRRackAssesmentWriteback', argument: 'bdrRackWBDto', actionNames: ['Rack Assessment'] },
  { operation: 'createSecurePurchaseWithEasyOrderWriteback', argument: 'securePurchaseWBDto', actionNames: easyOrder },
  { operation: 'createBDRStoreVisitWriteback', argument: 'bdrStoreVisitWBDto', visitStates: visit },
];

const ofLists: readonly UseCase[] = [
  { operation: 'createBDRHeroSKUWritebackList', argument: 'bdrHeroSkuWBDto', actionNames: heroProducts },
  {
    operation: 'createBDRRackAssesmentWritebackList',
    argument: 'bdrRackWBDto',
    actionNames: ['Rack Assessment', 'Place Correct Rack'],
  },
  {
    operation: 'createBDRStoreVisitWritebackList',
    argument: 'bdrStoreVisitWBDto',
    visitStates: [...visit, 'Cancelled'],
  },
  {
    operation: 'createSecurePurchaseWithEasyOrderWritebackList',
    argument: 'securePurchaseWBDto',
    actionNames: easyOrder,
  },
];

/** Every record of this app. */
const order: UseCase = { operation: 'createRecommendationB2BWB', argument: 'b2BRecommendationWBDto' };
const orders: UseCase = { operation: 'createRecommendationB2BWBList', argument: 'b2BRecommendationWBDtos' };

const fits = ({ actionNames, visitStates }: UseCase, { traits }: WriteBackRecord) =>
  actionNames?.includes(traits.actionName) || visitStates?.includes(traits.visitState);

export const singleUseCase = (record: WriteBackRecord): UseCase => ofSingle.find(each => fits(each, record)) ?? order;

/** One list holds one kind of record: the first kind that has any. */
export function selectUseCaseData<Entry extends { ingestObj: WriteBackRecord }>(entries: readonly Entry[]) {
  const groups = ofLists.map(useCase => ({
    useCase,
    data: entries.filter(({ ingestObj }) => fits(useCase, ingestObj)),
  }));
  return groups.find(({ data }) => data.length > 0) ?? { useCase: orders, data: entries };
}
