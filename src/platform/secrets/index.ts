export { secrets } from './secrets';
export type { Found } from './types';
