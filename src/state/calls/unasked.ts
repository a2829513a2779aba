let isRunning = false;

/**
 * For what a timer or the return to the app sets off. The user may be typing somewhere else: when one of its calls tells
 * that the session has run out, that is renewed out of sight. Counts for the calls that go out at once, not after a pause.
 */
export function unasked<Result>(ask: () => Result): Result {
  const isWithinAnother = isRunning;
  isRunning = true;
  try {
    return ask();
  } finally {
    isRunning = isWithinAnother;
  }
}

export const isUnasked = (): boolean => isRunning;
