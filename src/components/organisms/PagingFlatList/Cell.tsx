/** On phones a covered screen keeps its sizes, so the usual row will do. */
export { Row as Cell } from '@/components/atoms/FlatList';
