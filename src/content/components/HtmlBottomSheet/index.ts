export { HtmlBottomSheet } from './HtmlBottomSheet';
