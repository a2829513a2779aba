export { LoginVerifyStep } from './LoginVerifyStep';
