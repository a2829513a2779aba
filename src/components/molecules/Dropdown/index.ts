export { Dropdown, type DropdownHandle } from './Dropdown';
export type { DropdownOption } from './types';
