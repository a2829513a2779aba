export { fetchFile } from './fetchFile';
export { saveFileToDevice } from './saveFileToDevice';
