import { useEffect, useRef, useState } from 'react';

import {
  type AttemptEvent,
  type Confirmation,
  idle,
  isUnderWay,
  nextAttempt,
  type PendingOrder,
} from '@/features/checkout/attempt';
import { ordersUnderWay } from '@/features/checkout/ordersUnderWay';

const WAIT = 2000;

/**
 * Runs an attempt: `place` is called once, after the last press. Nothing of it stops when the screen goes, since a
 * card may have been authorised already.
 */
export function useAttempt(place: (order: PendingOrder) => Promise<Confirmation | undefined>) {
  const [attempt, show] = useState(idle);
  const latestPlace = useRef(place);
  useEffect(() => {
    latestPlace.current = place;
  });

  // No state of React's: a second press in the same frame must see the first.
  const [machine] = useState(() => {
    let current = idle;
    let timer: ReturnType<typeof setTimeout> | undefined;
    const id = Symbol('checkout');

    async function run(order: PendingOrder) {
      let confirmation: Confirmation | undefined;
      try {
        confirmation = await latestPlace.current(order);
      } finally {
        send(confirmation ? { type: 'placed', confirmation } : { type: 'notPlaced' });
      }
    }

    /** Gives whether the event counted. */
    function send(event: AttemptEvent): boolean {
      const next = nextAttempt(current, event);
      if (next === current) return false;
      current = next;
      show(next);
      if (isUnderWay(next)) ordersUnderWay.add(id);
      else ordersUnderWay.delete(id);
      clearTimeout(timer);
      if (next.kind === 'waiting') timer = setTimeout(send, WAIT, { type: 'due' });
      if (next.kind === 'placing') run(next.order);
      return true;
    }

    return { send, currentAttempt: () => current };
  });

  return { attempt, ...machine };
}
