/**
 * The literal type lets a check of the type narrow an action.
 */
export const CLEAR_STORES = 'CLEAR_STORES' as const;
