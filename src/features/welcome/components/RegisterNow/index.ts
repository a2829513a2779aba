export { RegisterNow } from './RegisterNow';
