export { MexicoUserInfoStep } from './MexicoUserInfoStep';
