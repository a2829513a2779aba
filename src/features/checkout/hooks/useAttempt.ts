import { useEffect, useRef, useState } from 'react';
import { AppState } from 'react-native';

import { AppStateEvents, AppStates } from '@/config/constants/app';
import {
  type AttemptEvent,
  type Confirmation,
  idle,
  isUnderWay,
  nextAttempt,
  type PendingOrder,
} from '@/features/checkout/attempt';
import { ordersUnderWay } from '@/features/checkout/ordersUnderWay';
import { addReasonToStay } from '@/platform/window';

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
    let stopWaiting = () => {};
    let endStay = () => {};
    const id = Symbol('checkout');

    async function run(order: PendingOrder) {
      let confirmation: Confirmation | undefined;
      try {
        confirmation = await latestPlace.current(order);
      } finally {
        send(confirmation ? { type: 'placed', confirmation } : { type: 'notPlaced' });
      }
    }

    /** An Android's timers stand still in the background, where the system may end the app: nobody presses again there. */
    function wait() {
      const end = () => void send({ type: 'due' });
      const timer = setTimeout(end, WAIT);
      const listener = AppState.addEventListener(AppStateEvents.Change, state => {
        if (state === AppStates.Background) end();
      });
      return () => {
        clearTimeout(timer);
        listener.remove();
      };
    }

    /** Gives whether the event counted. */
    function send(event: AttemptEvent): boolean {
      const next = nextAttempt(current, event);
      if (next === current) return false;
      current = next;
      show(next);
      if (isUnderWay(next)) ordersUnderWay.add(id);
      else ordersUnderWay.delete(id);
      endStay();
      endStay = isUnderWay(next) ? addReasonToStay(false) : () => {};
      stopWaiting();
      stopWaiting = next.kind === 'waiting' ? wait() : () => {};
      if (next.kind === 'placing') run(next.order);
      return true;
    }

    return { send, currentAttempt: () => current };
  });

  return { attempt, ...machine };
}
