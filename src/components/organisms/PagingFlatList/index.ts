export { PagingFlatList } from './PagingFlatList';
