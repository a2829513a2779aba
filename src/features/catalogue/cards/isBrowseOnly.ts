import { permissions } from '@/config/constants/stores';

/** Such a store sees the catalogue without prices, and orders nothing. */
export const isBrowseOnly = (permission: string | null | undefined) => permission?.toUpperCase() === permissions.CE;
