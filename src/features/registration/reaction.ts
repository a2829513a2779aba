/** What a flow answers to an event: its next state, and what is to be done outside of it, in this order. */
export type Reaction<State, Task> = [state: State, ...tasks: Task[]];
