export { RecoveryFailure } from './RecoveryFailure';
