/** Ends the task: the app draws and takes taps before it goes on. */
export const nextTask = () => new Promise<void>(resolve => setTimeout(resolve));
