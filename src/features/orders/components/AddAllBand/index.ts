export { AddAllBand, bandClearance } from './AddAllBand';
