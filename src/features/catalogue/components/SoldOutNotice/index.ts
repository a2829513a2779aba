export { SoldOutNotice } from './SoldOutNotice';
