export { EntryField } from './EntryField';
