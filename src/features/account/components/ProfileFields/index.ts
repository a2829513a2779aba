export { ProfileFields } from './ProfileFields';
