import { type Amount, CalculationType, handleCalculation } from '@/utils/decimals';

// Exact operations under short names, so that a price rule reads like its formula. With a missing operand each is 0.

export const plus = (a: Amount, b: Amount) => handleCalculation(a, b, CalculationType.Add);
export const minus = (a: Amount, b: Amount) => handleCalculation(a, b, CalculationType.Subtract);
export const times = (a: Amount, b: Amount) => handleCalculation(a, b, CalculationType.Multiply);
export const dividedBy = (a: Amount, b: Amount) => handleCalculation(a, b, CalculationType.Divide);

/** The share of an amount. A hundredth times the percentage is exact, and much faster than a division. */
export const percentOf = (percent: Amount, amount: Amount) => times(times(percent, 0.01), amount);

/** An amount as a percentage of its base; 0 without a base. */
export const rateOf = (amount: Amount, base: Amount) => (Number(base) ? dividedBy(times(amount, 100), base) : 0);

/** An ordinary sum, for whole quantities and for totals that are rounded as a whole. */
export const sumOf = <Entry>(list: readonly Entry[], amountOf: (entry: Entry) => number | null | undefined) =>
  list.reduce((sum, entry) => sum + (amountOf(entry) ?? 0), 0);

export const exactSumOf = <Entry>(list: readonly Entry[], amountOf: (entry: Entry) => Amount) =>
  list.reduce((sum, entry) => plus(sum, amountOf(entry) ?? 0), 0);
