/** A page comes from no store. */
export const newerVersionInStore = async (): Promise<boolean> => false;
