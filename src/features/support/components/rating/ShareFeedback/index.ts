export { ShareFeedback } from './ShareFeedback';
