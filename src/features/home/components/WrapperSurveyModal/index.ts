export { WrapperSurveyModal } from './WrapperSurveyModal';
