export { RegisterLink } from './RegisterLink';
