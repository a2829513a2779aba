export { Contact } from './Contact';
export { FAQContactUs } from './FAQContactUs';
