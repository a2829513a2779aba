/** A phone has the app's pictures at hand. */
export const loadOfflinePictures = (_isPurple: boolean): void => {};
