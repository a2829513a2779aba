export { PhoneEntry } from './PhoneEntry';
