export { BagRefusal } from './BagRefusal';
