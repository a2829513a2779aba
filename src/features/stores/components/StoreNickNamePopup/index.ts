export { NickNamePopup as StoreNickNamePopup } from './NickNamePopup';
