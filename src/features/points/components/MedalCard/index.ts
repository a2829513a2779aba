export { MedalCard, PillButton } from './MedalCard';
