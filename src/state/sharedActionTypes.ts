// Actions that slices of several features answer. What one feature alone answers stays in its own folder.

/** The user signed out. */
export const LOGOUT_USER_SUCCESS = 'LOGOUT_USER_SUCCESS' as const;
/** The app starts: marks of loads that the last run left open go back to their beginning. */
export const RESET_DATA = 'GLOB_RESET_DATA' as const;

/** A search opens: what it found last time, and the phrase, go. */
export const EMPTY_SEARCH_RESULTS = 'EMPTY_SEARCH_RESULTS' as const;

interface EmptySearchResults {
  type: typeof EMPTY_SEARCH_RESULTS;
  payload: 'products' | 'stores' | 'notifications';
}

/** Slices that answer nothing yet take it too: a reducer without an exact action makes the store accept any type. */
export type SharedAction = { type: typeof LOGOUT_USER_SUCCESS | typeof RESET_DATA } | EmptySearchResults;
