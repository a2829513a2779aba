export { UserDetail } from './UserDetail';
