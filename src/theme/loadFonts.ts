import { loadAsync } from 'expo-font';

import { appFonts } from './fonts';

/** The build of a phone brings the bold letters of each family with it. */
export const loadFonts = (): Promise<void> => loadAsync(appFonts);
