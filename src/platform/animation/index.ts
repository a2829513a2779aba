export { Animation } from './Animation';
