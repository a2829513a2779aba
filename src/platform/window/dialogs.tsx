import { type ReactNode, useEffect } from 'react';

import { isIPhone } from '@/platform/isIPhone';

import { forgetWaysOn } from './staying';
import { screens, WindowPlace } from './turns';
import { Below } from './Window';

const places = new Map<string, WindowPlace>();

/** A dialog that is a screen takes a window's place: `open` is called at its turn, at once except on an iPhone. */
export function openInTurn(id: string, open: () => void): void {
  if (!isIPhone()) {
    open();
    return;
  }
  // Several owners may ask for one dialog before its turn comes.
  leavePlace(id);
  const place = new WindowPlace(screens);
  places.set(id, place);
  place.want(true, open);
}

/** Opens what the system shows in a window of its own, such as its camera. */
export async function inTurn<Result>(open: () => Promise<Result>): Promise<Result> {
  if (!isIPhone()) return open();
  const place = new WindowPlace(screens);
  await new Promise<void>(resolve => place.want(true, resolve));
  return open().finally(() => place.leave());
}

/** The dialog has gone, or is no longer to open. */
export function leavePlace(id: string): void {
  places.get(id)?.leave();
  places.delete(id);
}

/** All screens go, and with them the dialogs that wait to open over them, and what would have led on from there. */
export function leavePlaces(): void {
  forgetWaysOn();
  for (const id of [...places.keys()]) leavePlace(id);
}

/** Round the dialog's screen: its own windows stand on it. */
export function DialogScreen({ id, children }: { id: string; children: ReactNode }) {
  useEffect(() => () => leavePlace(id), [id]);
  return <Below value={places.get(id) ?? screens}>{children}</Below>;
}
