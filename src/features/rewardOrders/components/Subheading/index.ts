export { Subheading } from './Subheading';
