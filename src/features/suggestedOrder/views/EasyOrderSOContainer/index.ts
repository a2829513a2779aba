export { EasyOrderSOContainer } from './EasyOrderSOContainer';
