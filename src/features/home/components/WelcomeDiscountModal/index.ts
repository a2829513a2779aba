export { WelcomeDiscountModal } from './WelcomeDiscountModal';
