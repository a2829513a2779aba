export { StoreSelection } from './StoreSelection';
