/** The store's permission types. */
export const permissions = {
  CE: 'CE',
  CEDO: 'CEDO',
  DO: 'DO',
} as const;

/** Route types of a store's delivery route. */
export const ROUTE_TYPE_VAN_SALES = 'B05';
export const ROUTE_TYPE_PRE_SALES = 'B07';

export const StoreBusinessModelType = {
  VANSALES: 'VANSALES',
  PRESALES: 'PRESALES',
} as const;

/** Business models of van-sales stores, to be compared in lower case. */
export const lowerCaseVanSalesBusinessCodes: readonly string[] = ['zpp', 'zps'];

/** Payment term code of a store that pays cash. */
export const TypeOfCustomer = {
  CASH: 'ZA01',
} as const;
