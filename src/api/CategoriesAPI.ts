import { getFrom } from './endpoints';

export const CategoriesAPI = { getCategoryList: getFrom('categories/list') };
