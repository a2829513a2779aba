import { useEffect, useRef, useState } from 'react';

import type { Reaction } from '@/features/registration/reaction';

interface Flow<State, Event, Task> {
  start: State;
  react: (state: State, event: Event) => Reaction<State, Task>;
  perform: (task: Task) => Promise<Event | undefined>;
}

/** Runs a flow for as long as its screen is open: what is answered after that comes to nothing. */
export function useFlow<State, Event, Task>({ start, react, perform }: Flow<State, Event, Task>) {
  const [state, setState] = useState(start);
  // Events come between two drawings too.
  const latest = useRef(start);
  const isOpen = useRef(true);

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  function send(event: Event | undefined): void {
    if (!event || !isOpen.current) return;
    const [next, ...tasks] = react(latest.current, event);
    latest.current = next;
    setState(next);
    for (const task of tasks) perform(task).then(send);
  }

  return { state, send };
}
