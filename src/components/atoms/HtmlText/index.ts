export { HtmlText, type HtmlTextProps } from './HtmlText';
export { LongHtmlText } from './LongHtmlText';
