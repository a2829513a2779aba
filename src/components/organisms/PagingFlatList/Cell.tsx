// Ends like the browser's file: the bundler would take a `.ts` before a `.web.tsx`.

/** On phones a covered screen keeps its sizes, so the list's own cell will do. */
export const Cell = undefined;
