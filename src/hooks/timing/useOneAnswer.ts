import { useLayoutEffect, useReducer, useRef } from 'react';

/**
 * For a popup's buttons: the first tap counts, since a second one may come before the popup has closed. One that is
 * still open when the answer has been drawn, after a call to the helpline say, takes another.
 */
export function useOneAnswer(isShown: boolean) {
  const isAnswered = useRef(false);
  const [, drawAgain] = useReducer((answers: number) => answers + 1, 0);
  useLayoutEffect(() => {
    isAnswered.current = !isShown;
  });

  return (answer: (() => void) | undefined) => () => {
    if (isAnswered.current) return;
    isAnswered.current = true;
    drawAgain();
    answer?.();
  };
}
