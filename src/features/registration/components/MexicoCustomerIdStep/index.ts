export { MexicoCustomerIdStep } from './MexicoCustomerIdStep';
