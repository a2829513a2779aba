import { useEffect, useRef, useState } from 'react';

import type { Reaction, Wait } from '@/features/registration/reaction';

interface Flow<State, Event, Task> {
  start: State;
  react: (state: State, event: Event) => Reaction<State, Event, Task>;
  perform: (task: Task) => Promise<Event | undefined>;
}

/** Runs a flow for as long as its screen is open: what is answered or due after that comes to nothing. */
export function useFlow<State, Event, Task extends { do: string }>({
  start,
  react,
  perform,
}: Flow<State, Event, Task>) {
  const [state, setState] = useState(start);
  // Events come between two drawings too.
  const latest = useRef(start);
  const isOpen = useRef(true);
  const [timers] = useState(() => new Set<ReturnType<typeof setTimeout>>());

  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
      for (const timer of timers) clearTimeout(timer);
    };
  }, [timers]);

  const isWait = (task: Task | Wait<Event>): task is Wait<Event> => task.do === 'wait';

  function send(event: Event | undefined): void {
    if (!event || !isOpen.current) return;
    const [next, ...tasks] = react(latest.current, event);
    latest.current = next;
    setState(next);
    for (const task of tasks) {
      if (isWait(task)) timers.add(setTimeout(() => send(task.event), task.milliseconds));
      else perform(task).then(send);
    }
  }

  return { state, send };
}
