export { EmailInputField } from './EmailInputField';
