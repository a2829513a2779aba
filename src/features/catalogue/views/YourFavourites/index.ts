export { YourFavourites } from './YourFavourites';
