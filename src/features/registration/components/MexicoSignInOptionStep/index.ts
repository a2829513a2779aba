export { MexicoSignInOptionStep } from './MexicoSignInOptionStep';
