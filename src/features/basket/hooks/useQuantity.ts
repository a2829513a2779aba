import { useState } from 'react';

import { getCalculatedQuantity } from '@/features/catalogue/lists/quantities';

/** The field has three digits. */
const TOO_MANY = 1000;

export interface QuantityField {
  value?: number;
  minQuantity: number;
  multiplier: number;
  /** Of typed entries; 0 is no limit. */
  maxQuantity?: number | null;
  changeCounter(quantity: number): void;
}

function orderable(typed: number | '', { minQuantity, multiplier, maxQuantity }: QuantityField): number {
  if (typed === '' || typed <= 0) return minQuantity;
  if (maxQuantity && typed > maxQuantity) return maxQuantity;
  if (multiplier <= 1) return typed;
  const raised = getCalculatedQuantity(typed, multiplier);
  return raised < TOO_MANY ? raised : raised - multiplier;
}

/** The text of a counter's field. What is typed counts once the field loses the focus. */
export function useQuantity(field: QuantityField) {
  const { value = field.minQuantity, changeCounter } = field;
  const [inputQuantity, setInputQuantity] = useState<number | ''>(value);
  const [followed, setFollowed] = useState(value);
  if (!Object.is(followed, value)) {
    setFollowed(value);
    setInputQuantity(value);
  }

  return {
    inputQuantity,
    handleTextChange: (text: string) => setInputQuantity(Number(text) > 0 ? Math.trunc(Number(text)) : ''),
    handleBlur() {
      const quantity = orderable(inputQuantity, field);
      setInputQuantity(quantity);
      changeCounter(quantity);
      return quantity;
    },
    onIncrement: (current: number, step: number) => changeCounter(current + step < TOO_MANY ? current + step : current),
  };
}
