export { PriceWithVatBar } from './PriceWithVatBar';
