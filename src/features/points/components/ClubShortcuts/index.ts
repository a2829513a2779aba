export { ClubShortcuts } from './ClubShortcuts';
