export { HtmlContentPopup } from './HtmlContentPopup';
