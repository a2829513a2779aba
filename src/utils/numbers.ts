import type { Amount } from './decimals';

export const Count = {
  ZERO: 0,
  ONE: 1,
  TWO: 2,
  THREE: 3,
  FOUR: 4,
  FIVE: 5,
  SIX: 6,
  SEVEN: 7,
  EIGHT: 8,
  NINE: 9,
  TEN: 10,
  ELEVEN: 11,
  TWELVE: 12,
  MINUS_ONE: -1,
} as const;

/** Whether there is a number other than 0; it may have decimals. */
export function ValidateIntegerValue(value: Amount): boolean {
  return Boolean(Number(value));
}

/** A whole number from 0 to below the limit. */
export function getRandomNumber(limit = 9): number {
  return Math.floor(Math.random() * limit);
}
