export { HelpLink } from './HelpLink';
