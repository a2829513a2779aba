export { HeaderSearchBar, type SearchBarProps } from './HeaderSearchBar';
