export { ControlledDropdownPicker } from './ControlledDropdownPicker';
export { DropdownItem } from './DropdownItem';
export { DropdownPicker } from './DropdownPicker';
