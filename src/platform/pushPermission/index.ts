export { notifiesUnasked } from './pushPermission';
