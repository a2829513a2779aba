import { checkForUpdate } from 'expo-in-app-updates';

/** Whether the app's store has a newer version; it may not know. */
export const newerVersionInStore = async (): Promise<boolean> => (await checkForUpdate())?.updateAvailable === true;
