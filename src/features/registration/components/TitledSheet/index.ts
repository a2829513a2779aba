export { TitledSheet } from './TitledSheet';
