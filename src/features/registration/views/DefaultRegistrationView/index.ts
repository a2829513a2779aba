export { DefaultRegistrationView } from './DefaultRegistrationView';
