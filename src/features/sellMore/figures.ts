import type { Amount } from '@/utils/decimals';

interface Progress {
  actualAmount?: Amount;
  targetAmount?: Amount;
}

/** To show: what is missing or no number is 0. */
export const figure = (value: Amount) => Number(value) || 0;

/** To compare: what is missing is neither above nor below anything. */
export const known = (value: Amount) => Number(value ?? Number.NaN);

export const isReached = ({ actualAmount, targetAmount }: Progress) => known(actualAmount) >= known(targetAmount);

export const isUnreached = ({ actualAmount, targetAmount }: Progress) => known(actualAmount) < known(targetAmount);

export const stillMissing = ({ actualAmount, targetAmount }: Progress) =>
  Math.max(figure(targetAmount) - figure(actualAmount), 0);
