export { EditProfileView } from './EditProfileView';
