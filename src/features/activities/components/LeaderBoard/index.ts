export { LeaderBoard } from './LeaderBoard';
export { CardEnd, EntryRow, SectionBand, SectionCard } from './parts';
