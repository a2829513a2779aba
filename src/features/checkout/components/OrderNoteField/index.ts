export { OrderNoteField } from './OrderNoteField';
