export { RememberMeCheckBox } from './RememberMeCheckBox';
