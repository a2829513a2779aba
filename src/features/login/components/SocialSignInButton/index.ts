export { SocialSignInButton } from './SocialSignInButton';
