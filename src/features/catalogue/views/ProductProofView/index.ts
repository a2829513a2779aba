export { ProductProofView } from './ProductProofView';
