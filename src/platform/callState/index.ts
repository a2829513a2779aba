export { calls } from './calls';
export type { CallState } from './types';
