export { AnnoucementClubModel } from './AnnoucementClubModel';
