export { DocumentConsent } from './DocumentConsent';
