import { sumOf, times } from '@/pricing/amounts';
import { type Amount, GetTotal } from '@/utils/decimals';

import type { CartProduct } from './types';

type Lines = readonly CartProduct[];

/** The fields that hold units: of basket lines, and of free goods. */
export const ProductCountType = { Quantity: 'quantity', FreeProductQty: 'freeProductQty' } as const;

export const GetProductDerivedPrice = (amount: Amount, quantity: Amount) => times(amount, quantity);

// Totals of the internal warehouse's amounts. Where a store has a split rule, the basket's summary counts.

export const GetSubTotal = (lines: Lines) => GetTotal(lines, 'derivedPriceWithSubTotal');

export const GetTotalTax = (lines: Lines) => GetTotal(lines, 'derivedTax');

export const GetTotalContractualDiscount = (lines: Lines) => GetTotal(lines, 'contractualDiscount');

/** What certain lines cost, such as those of the categories that earn points. */
export const GetCategoryProductPrice = (lines: Lines | null | undefined) =>
  lines ? GetTotal(lines, 'derivedNetPrice') : undefined;

export const GetRewardPoints = (lines: Lines) =>
  lines.length > 0 ? sumOf(lines, ({ product }) => Number(product.rewardPoints ?? 0)) : undefined;
