export { RecentSearch } from './RecentSearch';
