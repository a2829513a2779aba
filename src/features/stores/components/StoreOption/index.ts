export { StoreOption, type StoreOptionProps } from './StoreOption';
