import type { GlobalKeys } from '@/config/constants/screens';

/** The popups that are on screen now, for code that must not open them twice. */
export const shownPopups = new Set<(typeof GlobalKeys)[keyof typeof GlobalKeys]>();
