export { LanguageFlag } from './LanguageFlag';
