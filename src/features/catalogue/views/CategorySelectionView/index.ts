export { CategorySelectionView } from './CategorySelectionView';
