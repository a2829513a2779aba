export { LanguageSelectorDropDown } from './LanguageSelectorDropDown';
