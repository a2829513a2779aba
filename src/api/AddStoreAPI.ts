import { postTo } from './endpoints';

export const AddStoreAPI = { AddNewStore: postTo('auth/addStore') };
