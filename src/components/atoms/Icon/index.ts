export { Icon } from './Icon';
export type { IconSet } from './iconTypes';
