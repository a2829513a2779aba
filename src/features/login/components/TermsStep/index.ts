export { TermsStep } from './TermsStep';
