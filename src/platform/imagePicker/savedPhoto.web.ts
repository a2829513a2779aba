/** A browser keeps the page while the user chooses a photo. */
export const photoSavedSince = async () => null;
