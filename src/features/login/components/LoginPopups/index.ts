export { LoginPopups } from './LoginPopups';
