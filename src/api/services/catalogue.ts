/*
 * Loads what the catalogue is made of: products, brands, stock, favourites, deposits, categories
 * and promotions. Most entries are a fixed address bound by `getFrom` or `getSoon`; the rest need
 * a value in the address or another back end. Only the BFF product load changes the configuration
 * it is given.
 */
import { ApiRequest } from '@/api/clients/ApiRequest';
import { toBff } from '@/api/clients/backEnds';
import { getFrom, getSoon, soon } from '@/api/clients/endpoints';
import { path } from '@/api/clients/path';
import type { RequestConfig } from '@/api/types';

export const ProductAPI = {
  getProduct: getFrom('product'),
  /** The store travels in the headers: the loader's own record of it is not sent. */
  getProductBFF: <T>(_params: object, configuration: RequestConfig) => {
    // Assigned onto the caller's object, so requests sent with it afterwards go to this back end
    // too.
    Object.assign(configuration, toBff(configuration, 'products-b2b-bff'));
    return ApiRequest.get<T>(configuration, 'products');
  },
  /** The products wait for it. */
  getInventory: getSoon('product/inventory'),
  getBrand: getFrom('product/brand'),
  getFavouriteProduct: getSoon('favorites'),
  getSuggestedSKUs: getSoon('suggested-sku'),
  getDeposit: getSoon('product?productType=deposit'),
  getProductReturns: getSoon('returnable/products'),
  // The digest is the only thing sent; it is encoded into the query.
  getSuggestedOrder: <T>(request: { hashCode: string }, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`so?sha256hash=${request.hashCode}`),
  getProductCategoryList: getFrom('products/categories'),
};

export const CategoriesAPI = { getCategoryList: getFrom('categories/list') };

export const PromotionAPI = {
  /** Without an answer the catalogue is priced without them. */
  getPromotion: <T>(configuration: RequestConfig, storeId: string) =>
    ApiRequest.get<T>(soon(configuration), path`promotion/rule?storeId=${storeId}`),
  // Only null or undefined falls back to "Promotions"; an empty string is kept and sent as an
  // empty tag.
  getPromotionContent: <T>(tag: string | undefined, configuration: RequestConfig) =>
    ApiRequest.get<T>(configuration, path`content?tags[]=${tag ?? 'Promotions'}`),
};
