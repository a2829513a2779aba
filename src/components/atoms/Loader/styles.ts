/*
 * Places the loader by its type and gives the spinner its square box.
 */
import { StyleSheet } from 'react-native';

import { color, share } from '@/theme';

import { LoaderTypes } from './types';

/**
 * Stretches to the parent's four edges and takes no room in its layout, so the content beneath
 * does not move.
 */
const overParent = { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, alignItems: 'center' } as const;

export const styles = StyleSheet.create({
  veil: { backgroundColor: color._transparent_white },
  spinnerBox: { width: share(50), height: share(50), alignItems: 'center', justifyContent: 'center' },
  spinner: { width: '100%', height: '100%' },
});

/**
 * Keyed by the numbers in `LoaderTypes`, so `placements[type]` needs no branch.
 */
export const placements = StyleSheet.create({
  [LoaderTypes.ABSOLUTE]: { ...overParent, justifyContent: 'flex-start' },
  [LoaderTypes.COMPACT]: { alignItems: 'center', justifyContent: 'center' },
  [LoaderTypes.MODAL]: { ...overParent, justifyContent: 'center', backgroundColor: color._transparent_white },
});
