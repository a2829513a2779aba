export { GreetingUser } from './GreetingUser';
