export { Warning } from './Warning';
