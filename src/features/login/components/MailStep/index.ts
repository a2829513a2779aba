export { MailStep } from './MailStep';
