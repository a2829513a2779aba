export { CheckBox } from './CheckBox';
export { ControlledTextCheckBox } from './ControlledTextCheckBox';
export { SimpleCheckBox } from './SimpleCheckBox';
export { TextCheckBox } from './TextCheckBox';
