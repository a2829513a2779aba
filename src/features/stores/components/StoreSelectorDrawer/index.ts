export { StoreSelectorDrawer } from './StoreSelectorDrawer';
