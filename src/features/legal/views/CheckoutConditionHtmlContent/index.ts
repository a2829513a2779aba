export { CheckoutConditionHtmlContent } from './CheckoutConditionHtmlContent';
