/*
 * Fetches the list of categories from `categories/list` through the shared `getFrom`.
 */
import { getFrom } from './clients/endpoints';

export const CategoriesAPI = { getCategoryList: getFrom('categories/list') };
