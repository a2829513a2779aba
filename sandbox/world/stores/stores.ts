/*
 * Builds a complete store record from a market, an owner number and a place, and reads the last
 * two back out of a store's id. No list of stores is kept here, so the id is what links a record
 * to its owner and to the credit or trouble looked up for it elsewhere. createStore and
 * ownerAndPlace must therefore agree on the layout of the id's last four digits.
 */
import { mediaOf } from '@sandbox/world/activities/media';
import { roundSum } from '@sandbox/world/catalogue/marketTerms';
import { picture } from '@sandbox/world/content/picture';
import { createExperiments } from '@sandbox/world/flags/experiments';
import { createFeatureFlags } from '@sandbox/world/flags/featureFlags';
import { supplyOf } from '@sandbox/world/orders/splitRules';

import { BillingKeys } from '@/config/byMarket/payments';
import { permissions, ROUTE_TYPE_PRE_SALES, StoreBusinessModelType, TypeOfCustomer } from '@/config/constants/stores';
import { CountrySiteId, type Market } from '@/config/markets';
import type { Store } from '@/features/session/types';

import { neighbourhoods, numbered } from './neighbourhoods';

/**
 * Chosen by place like the shop names, also three to a market, so a name keeps its picture: place
 * 2 gives "store-kiosk".
 */
const fronts = ['grocery', 'supermarket', 'kiosk'];

/** A store's tax id, and with it the person that it belongs to. */
export const taxIdOf = (market: Market, owner: number) => numbered(neighbourhoods[market].taxId, owner);

/** What a store's id was made from. */
export const ownerAndPlace = (storeId: string) => ({
  owner: Number(storeId.slice(-4, -1)),
  place: Number(storeId.slice(-1)),
});

/** The maker's record of an outlet; owner and place together tell it from the market's others. */
export function createStore(market: Market, owner: number, place: number, own: Partial<Store> = {}): Store {
  const { country, province, city, postalCode, streets, shops, phone } = neighbourhoods[market];
  // The last digit is the place and the three before it are the owner: 950 and 3 end in 9503.
  // Place 10 carries over and ends in 9510, which reads back as owner 951 at place 0; troubleAt
  // reckons with that.
  const storeId = String(10 ** 9 + CountrySiteId[market] * 10 ** 7 + owner * 10 + place);
  const name = shops[place % shops.length];
  // From 0 to 89, and the same for all stores of an owner: 950 gives 50.
  const buildingNumber = String(owner % 90);
  const taxId = taxIdOf(market, owner);
  // The caller's fields are spread last and win, even when undefined. The merge is shallow, so new
  // addresses must be complete, and a new taxId leaves VATNumber as it was.
  return {
    storeId,
    name,
    nickName: null,
    default: place === 0,
    taxId,
    postalCode,
    addresses: {
      addressLine1: `${streets[place % streets.length]} ${buildingNumber}`,
      addressLine2: '',
      city,
      country,
      province,
    },
    storeName: name,
    companyName: name,
    VATNumber: taxId,
    province,
    buildingNumber,
    permissions: permissions.CEDO,
    userCategoryType: 'SNACK,BEVERAGE',
    afhStore: false,
    relatedStore: Object.values(BillingKeys).map(typeCode => ({ typeCode, erpId: storeId, gtmuId: '82' })),
    points: 1250,
    welcomePointsEarned: 0,
    newCustomerWelcomeSegmentFlag: false,
    image: picture(`store-${fronts[place % fronts.length]}`),
    ...supplyOf(market, storeId, owner, place),
    // Such a store is told that it can't order.
    routeType: market === 'Brazil' && owner === 808 ? undefined : ROUTE_TYPE_PRE_SALES,
    internalMOA: String(roundSum(market, 25)),
    externalMOA: String(roundSum(market, 20)),
    returnAllowed: true,
    showCredit: createExperiments(market)['credit-management']?.defaultValue === true,
    creditBlock: 'no',
    salesBlockStatus: false,
    surveyCompleted: createFeatureFlags(market)['Registration.SurveyPrompt'] !== 'true',
    paymentsTermCode: TypeOfCustomer.CASH,
    Days: 30,
    ...(market === 'Brazil' && { paymentMethodCodeTitle: { pt_BR: 'Boleto bancário', en: 'Bank slip' } }),
    businessModelCode: 'ZPD',
    businessModelType: StoreBusinessModelType.PRESALES,
    mobile: numbered(phone, owner),
    videoBannerURL: mediaOf(market, 'interactive'),
    ...own,
  };
}
