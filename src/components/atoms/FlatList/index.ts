export { FlatList } from './FlatList';
export { Row, useRowLayout } from './Row';
