export { Dropdown } from './Dropdown';
export type { DropdownOption } from './types';
