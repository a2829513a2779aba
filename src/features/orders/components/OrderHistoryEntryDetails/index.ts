export { type EntryDetails, OrderHistoryEntryDetails } from './OrderHistoryEntryDetails';
