export { DropdownField } from './DropdownField';
