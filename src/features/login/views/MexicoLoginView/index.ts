export { MexicoLoginView } from './MexicoLoginView';
