/**
 * For what only watches, counts or reports: no fault in it stops what the user does. Developers see the fault as that of
 * a call for which nobody waits.
 */
export const harmless =
  <Values extends unknown[]>(tell: (...values: Values) => void) =>
  (...values: Values): void => {
    try {
      tell(...values);
    } catch (fault) {
      Promise.reject(fault);
    }
  };
