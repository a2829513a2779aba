export { MyCustomerIdBottomSheet } from './MyCustomerIdBottomSheet';
