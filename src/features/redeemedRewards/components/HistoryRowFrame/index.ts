export { HistoryLine, HistoryRowFrame, type LineLook } from './HistoryRowFrame';
