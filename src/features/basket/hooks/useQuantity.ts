import { useLayoutEffect, useState } from 'react';

import { getCalculatedQuantity } from '@/features/catalogue/lists/quantities';
import { useLateField } from '@/hooks/forms/useLateField';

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

/** The text of a counter's field. What is typed counts once the user goes on to something else. */
export function useQuantity(field: QuantityField) {
  const { value = field.minQuantity, changeCounter } = field;
  // In one state: React can apply an older text once more after a new value has come, and has to see that it is older.
  const [shown, setShown] = useState<{ value: number; text: number | '' }>({ value, text: value });
  if (!Object.is(shown.value, value)) setShown({ value, text: value });

  const typing = useLateField((entry: number | '') => {
    const quantity = orderable(entry, field);
    setShown({ value, text: quantity });
    changeCounter(quantity);
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new value has taken the place of what was typed.
  useLayoutEffect(() => typing.drop(), [typing, value]);

  return {
    inputQuantity: shown.text,
    handleFocus: typing.enter,
    handleTextChange(text: string) {
      const entry = Number(text) > 0 ? Math.trunc(Number(text)) : '';
      setShown({ value, text: entry });
      typing.hold(entry);
    },
    handleBlur: typing.settle,
    onIncrement: (current: number, step: number) => changeCounter(current + step < TOO_MANY ? current + step : current),
  };
}
