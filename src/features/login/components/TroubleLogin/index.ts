export { TroubleLogin } from './TroubleLogin';
