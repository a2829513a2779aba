/*
 * Finds a business unit's logo in a fixed table.
 */
import type { ImageRequireSource } from 'react-native';

import { images } from '@/resources/images';

const logos = new Map<string, ImageRequireSource>([
  ['crunvel', images.crunvelLogo],
  ['biscora', images.biscoraLogo],
  ['dulmira', images.dulmiraLogo],
]);

/**
 * The keys are lower case, so 'Crunvel' finds 'crunvel'. A missing or unknown name gives null.
 */
const getProviderImage = (name?: string | null) => logos.get(name?.toLowerCase() ?? '') ?? null;

/** A business unit's logo by its name. */
export const useProviderImage = () => ({ getProviderImage });
