export { SellMoreAvailabilityDisplay } from './SellMoreAvailabilityDisplay';
