export { MexicoRegistrationView } from './MexicoRegistrationView';
