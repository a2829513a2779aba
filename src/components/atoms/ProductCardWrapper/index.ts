export { ProductCardWrapper } from './ProductCardWrapper';
