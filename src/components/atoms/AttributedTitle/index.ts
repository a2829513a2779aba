export { AttributedTitle } from './AttributedTitle';
