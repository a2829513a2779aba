export { ScrollView } from './ScrollView';
