export { saveFileToDevice } from './saveFileToDevice';
