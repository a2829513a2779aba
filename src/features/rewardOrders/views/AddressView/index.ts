export { AddressView } from './AddressView';
