export { TransferPointsView } from './TransferPointsView';
