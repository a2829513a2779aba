export { oidc } from './oidc';
