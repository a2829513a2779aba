export { CodeCard } from './CodeCard';
