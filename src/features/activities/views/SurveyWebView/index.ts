export { SurveyWebView } from './SurveyWebView';
