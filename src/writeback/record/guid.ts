import { getRandomBytes } from 'expo-crypto';

const s4 = () => Array.from(getRandomBytes(2), byte => byte.toString(16).padStart(2, '0')).join('');

/** Looks like a UUID, but has no fixed digit. */
export const guid = () => `${s4()}${s4()}-${s4()}-${s4()}-${s4()}-${s4()}${s4()}${s4()}`;
