/*
 * Posts a new store to `auth/addStore` through the shared `postTo`.
 */
import { postTo } from './clients/endpoints';

export const AddStoreAPI = { AddNewStore: postTo('auth/addStore') };
