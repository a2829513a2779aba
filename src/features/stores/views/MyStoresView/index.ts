export { MyStoresView } from './MyStoresView';
