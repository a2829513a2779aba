/** Sends an event later, unless the screen has been left by then. */
export interface Wait<Event> {
  do: 'wait';
  milliseconds: number;
  event: Event;
}

export const after = <Event>(milliseconds: number, event: Event): Wait<Event> => ({ do: 'wait', milliseconds, event });

/** What a flow answers to an event: its next state, and what is to be done outside of it, in this order. */
export type Reaction<State, Event, Task> = [state: State, ...tasks: (Task | Wait<Event>)[]];

/** Milliseconds in which the loader's window leaves, before a popup's can open. */
export const popupPause = 500;
