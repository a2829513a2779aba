export { UserFeedbackView } from './UserFeedbackView';
