export { LegalPolicyView } from './LegalPolicyView';
