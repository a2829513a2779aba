export { leaving } from './leaving';
