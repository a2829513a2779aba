/*
 * Keeps the findings of the product, store and notification searches side by side in one state.
 * Each success replaces only its own list, but the search text is shared, so the latest search of
 * any kind overwrites it. Choosing a recent search changes the recent text alone.
 */
import {
  RECENT_SEARCH_NOTIFICATIONS_SUCCESS,
  RECENT_SEARCH_PRODUCTS_SUCCESS,
  RECENT_STORES_SUCCESS,
  SEARCH_NOTIFICATIONS_SUCCESS,
  SEARCH_PRODUCTS_SUCCESS,
  SEARCH_STORES_SUCCESS,
} from '@/features/catalogue/actionTypes';
import type { SearchState } from '@/features/catalogue/types';
import { EMPTY_SEARCH_RESULTS, type SharedAction } from '@/state/sharedActionTypes';

import type { SearchAction } from './actions';

const noSearch: SearchState = {
  loading: false,
  searchedProductList: [],
  searchedList: [],
  searchedNotificationList: [],
  searchText: '',
  recentSearchText: '',
};

/**
 * The payload of a clearing action picks the list to empty through this table.
 */
const resultsOf = {
  products: 'searchedProductList',
  stores: 'searchedList',
  notifications: 'searchedNotificationList',
} as const;

export function searchReducer(state = noSearch, action: SearchAction | SharedAction): SearchState {
  switch (action.type) {
    case SEARCH_PRODUCTS_SUCCESS:
      return { ...state, searchedProductList: action.payload, searchText: action.searchText };
    case SEARCH_STORES_SUCCESS:
      return { ...state, searchedList: action.payload, searchText: action.searchText };
    case SEARCH_NOTIFICATIONS_SUCCESS:
      return { ...state, searchedNotificationList: action.payload, searchText: action.searchText };
    case RECENT_SEARCH_PRODUCTS_SUCCESS:
    case RECENT_STORES_SUCCESS:
    case RECENT_SEARCH_NOTIFICATIONS_SUCCESS:
      return { ...state, recentSearchText: action.recentSearchText };
    case EMPTY_SEARCH_RESULTS:
      // With the payload 'stores' only searchedList is emptied and the other two lists stay, while
      // both shared texts are reset.
      return { ...state, [resultsOf[action.payload]]: [], searchText: '', recentSearchText: '' };
    default:
      // The same object goes back, so selectors see no change.
      return state;
  }
}
