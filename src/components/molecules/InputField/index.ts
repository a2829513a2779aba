export { ControlledInputField } from './ControlledInputField';
export { InputField, type InputFieldProps } from './InputField';
