/**
 * Ties sort orders to their texts, whose union is the type.
 */
export const SortType = {
  RELEVANCE: 'Relevance',
  LOWHIGH: 'Low-High',
  HIGHLOW: 'High-Low',
  ATOZ: 'A-Z',
  ZTOA: 'Z-A',
  ASC: 'Asc-Desc',
  DESC: 'Desc-Asc',
} as const;

export type SortType = (typeof SortType)[keyof typeof SortType];
