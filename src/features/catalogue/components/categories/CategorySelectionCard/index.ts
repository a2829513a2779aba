export { CategorySelectionCard } from './CategorySelectionCard';
export { DefaultCategorySelectionCard } from './DefaultCategorySelectionCard';
export { MexicoCategorySelectionCard } from './MexicoCategorySelectionCard';
export { RouteTypeCard } from './RouteTypeCard';
