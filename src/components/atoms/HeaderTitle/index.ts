export { HeaderTitle } from './HeaderTitle';
