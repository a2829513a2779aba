export { createPdf } from './pdf';
