export { SwitchRow } from './SwitchRow';
