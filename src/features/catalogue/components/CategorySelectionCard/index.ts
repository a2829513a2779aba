export { DefaultCategorySelectionCard } from './DefaultCategorySelectionCard';
export { MexicoCategorySelectionCard } from './MexicoCategorySelectionCard';
