export { consentManager } from './consentManager';
