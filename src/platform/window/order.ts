import type { ReactNode } from 'react';

/** How long an iPhone takes at the most to show a window or to take it away, when it says nothing. */
const longestMove = 800;
/** It says so a little before it takes the next one. */
const moment = 150;

type Phase = 'gone' | 'waiting' | 'opening' | 'open' | 'closing';

const listeners = new Set<() => void>();
const moving = new Set<WindowPlace>();

/** Calls with each change of any window. */
export function listenToWindows(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const tellListeners = () => {
  for (const listener of [...listeners]) listener();
};

/** At once when it is so already. */
function when(isSo: () => boolean, then: () => void): void {
  if (isSo()) {
    then();
    return;
  }
  const stop = listenToWindows(() => {
    if (!isSo()) return;
    stop();
    then();
  });
}

/**
 * An iPhone shows one window over another, never two side by side. It forgets a window that is asked for while another
 * stands or moves there, and one that closes under another stays behind as a wall that takes every touch. So each
 * window has a place, in which it waits for its turn, and which it leaves after those that stand on it.
 */
export class WindowPlace {
  /** What of a waiting window can be drawn in the one that stands in its way. */
  cover: ReactNode;
  private phase: Phase = 'gone';
  private isWanted = false;
  private above: WindowPlace | undefined;
  private readonly waiting: WindowPlace[] = [];
  private timer: ReturnType<typeof setTimeout> | undefined;
  private afterMove: (() => void) | undefined;

  constructor(private readonly below?: WindowPlace) {}

  /** The screens, on which the first window stands. */
  static screens(): WindowPlace {
    const place = new WindowPlace();
    place.phase = 'open';
    place.isWanted = true;
    return place;
  }

  want(isWanted: boolean): void {
    this.isWanted = isWanted;
    this.settle();
    tellListeners();
  }

  /** The window's owner has gone. The system takes the window away by itself then. */
  leave(): void {
    this.isWanted = false;
    if (this.phase === 'opening' || this.phase === 'open') this.close();
    else this.settle();
    tellListeners();
  }

  /** The system has shown the window, or has taken it away. */
  hasMoved = (): void => {
    if (this.afterMove) this.endMoveAfter(moment);
  };

  /** "held" stays, whatever the window's owner says by now. */
  look = (): 'hidden' | 'shown' | 'held' => {
    if (this.phase === 'opening' || (this.phase === 'open' && this.above)) return 'held';
    return this.phase === 'open' ? 'shown' : 'hidden';
  };

  /** To be drawn in this window. */
  coverAbove = (): ReactNode =>
    this.phase === 'open' ? this.below?.waiting.find(({ cover }) => cover)?.cover : undefined;

  /** Whether windows stand on one another here. */
  isStacked = (): boolean => Boolean(this.above?.above);

  /** Closes what stands here, the uppermost first. */
  clear(then: () => void): void {
    const first = this.above;
    first?.want(false);
    when(() => !first || this.above !== first, then);
  }

  /** Waits until nothing stands here or is about to, which on an Android is always so. */
  whenFree(then: () => void): void {
    when(() => !this.above && this.waiting.length === 0, then);
  }

  private stays(): boolean {
    return this.isWanted && (this.below?.stays() ?? true);
  }

  private settle(): void {
    const stays = this.stays();
    if (this.phase === 'gone' && stays) {
      this.enter('waiting');
      this.below?.waiting.push(this);
      this.below?.letNextOpen();
    } else if (this.phase === 'waiting' && !stays) {
      this.below?.waiting.splice(this.below.waiting.indexOf(this), 1);
      this.enter('gone');
    } else if (this.phase === 'open' && !stays) {
      for (const place of [...this.waiting]) place.settle();
      if (this.above) this.above.settle();
      else this.close();
    }
  }

  private letNextOpen(): void {
    if (this.phase !== 'open' || this.above || !this.stays()) return;
    const next = this.waiting.shift();
    if (!next) return;
    this.above = next;
    next.enter('opening');
    next.move(() => {
      next.enter('open');
      next.letNextOpen();
      next.settle();
    });
  }

  private close(): void {
    this.enter('closing');
    this.move(() => {
      this.enter('gone');
      if (this.below) this.below.above = undefined;
      this.below?.settle();
      this.below?.letNextOpen();
      this.settle();
    });
  }

  private enter(phase: Phase): void {
    this.phase = phase;
    if (phase === 'gone' || phase === 'open') moving.delete(this);
    else moving.add(this);
  }

  private move(afterMove: () => void): void {
    this.afterMove = afterMove;
    this.endMoveAfter(longestMove);
  }

  private endMoveAfter(milliseconds: number): void {
    clearTimeout(this.timer);
    this.timer = setTimeout(() => {
      const { afterMove } = this;
      this.afterMove = undefined;
      afterMove?.();
      tellListeners();
    }, milliseconds);
  }
}

export const screens = WindowPlace.screens();

/** A window comes or goes. What holds it must be drawn until then. */
export const areWindowsMoving = (): boolean => moving.size > 0;
