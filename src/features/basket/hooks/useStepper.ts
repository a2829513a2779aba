import { useEffect, useRef, useState } from 'react';

import { type QuantityField, useQuantity } from './useQuantity';

export type Step = 'minus' | 'plus';

/**
 * A quantity field with its two buttons. In a browser a press takes the focus from the field, on a phone it need not.
 * So that both end alike, a press settles what was typed and steps only when the owner has answered: by then the
 * owner may have removed the line, or disabled plus.
 */
export function useStepper(field: QuantityField, disableAdd: boolean) {
  const { inputQuantity, handleTextChange, handleBlur, onIncrement } = useQuantity(field);
  const entry = useRef<'untouched' | 'typed' | 'settledByPress'>('untouched');
  const [waitingStep, setWaitingStep] = useState<Step>();

  function take(step: Step) {
    const shown = Number(inputQuantity);
    if (step === 'minus') field.changeCounter(shown - field.multiplier);
    else if (!disableAdd) onIncrement(shown, field.multiplier);
  }

  useEffect(() => {
    if (!waitingStep) return;
    setWaitingStep(undefined);
    take(waitingStep);
  });

  /** Gives what a typed entry comes to; nothing when none waits. */
  function settle() {
    if (entry.current !== 'typed') return undefined;
    entry.current = 'settledByPress';
    return handleBlur();
  }

  return {
    settle,
    text: String(inputQuantity),
    type(text: string) {
      entry.current = 'typed';
      handleTextChange(text);
    },
    leave() {
      if (entry.current !== 'settledByPress') handleBlur();
      entry.current = 'untouched';
    },
    press(step: Step) {
      if (settle() === undefined) take(step);
      else setWaitingStep(step);
    },
  };
}
