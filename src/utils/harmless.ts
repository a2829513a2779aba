/**
 * For what only watches, counts or reports: no fault in it stops what the user does. Developers see it in the console,
 * and it fails a journey.
 */
export const harmless =
  <Values extends unknown[]>(tell: (...values: Values) => void) =>
  (...values: Values): void => {
    try {
      tell(...values);
    } catch (fault) {
      // biome-ignore lint/suspicious/noConsole: there is no one else to tell.
      console.error(fault);
    }
  };
