export { ActivitySurveyView } from './ActivitySurveyView';
