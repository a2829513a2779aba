export { FaqCard } from './FaqCard';
