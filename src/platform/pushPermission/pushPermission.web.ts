declare global {
  /** Makes the page an old phone, whose system does not ask. */
  var isOldPhone: boolean | undefined;
}

export const notifiesUnasked = (): boolean => globalThis.isOldPhone === true;
