let isSet = false;

/**
 * Whether a change of store has loaded the new store's credit. Of several stores only the first one's credit is loaded
 * by the screens that show it.
 */
export const creditApiCalled = {
  get: (): boolean => isSet,
  set(): void {
    isSet = true;
  },
};
