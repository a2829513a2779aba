export { HelplineCard } from './HelplineCard';
