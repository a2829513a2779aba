export { push } from './push';
export type { PushMessage } from './types';
