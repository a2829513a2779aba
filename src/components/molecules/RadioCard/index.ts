export { RadioCard } from './RadioCard';
