export { GiftChoices } from './GiftChoices';
