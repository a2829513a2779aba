export { oidc } from './oidc';
export { finishSignInWindow } from './wayBack';
