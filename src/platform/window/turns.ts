import type { ReactNode } from 'react';

/** How long an iPhone takes at the most to show a window or to take it away, when it says nothing. */
const longestMove = 800;
/** It says so a little before it takes the next one. */
const moment = 150;

type Phase = 'gone' | 'waiting' | 'opening' | 'open' | 'closing';

const listeners = new Set<() => void>();
let lastRequest = 0;

/** Calls with each change of any window. */
export function listenToWindows(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

const tellListeners = () => {
  for (const listener of [...listeners]) listener();
};

/**
 * An iPhone shows one window over another, never two side by side. It forgets a window that is asked for while another
 * stands or moves there, and one that closes under another stays behind as a wall that takes every touch. So each
 * window has a place, which it leaves after those that stand on it. Of several on one place the latest stands, as it
 * would lie on top elsewhere; the others step aside, and come back after it.
 */
export class WindowPlace {
  private cover: ReactNode;
  private phase: Phase = 'gone';
  private isWanted = false;
  private isAside = false;
  private request = 0;
  private onTurn: (() => void) | undefined;
  private above: WindowPlace | undefined;
  private readonly waiting = new Set<WindowPlace>();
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

  /** What a window holds that can be drawn in another as well, where it is drawn while this one waits. */
  drawAs(cover: ReactNode): void {
    this.cover = cover;
    if (this.phase === 'waiting') tellListeners();
  }

  want(isWanted: boolean, onTurn?: () => void): void {
    if (isWanted && !this.isWanted) this.request = ++lastRequest;
    this.isWanted = isWanted;
    this.onTurn = onTurn;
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

  /** The system has shown the window. */
  hasOpened = (): void => {
    if (this.phase === 'opening') this.endMoveAfter(moment);
  };

  /** The system has taken the window away. */
  hasClosed = (): void => {
    if (this.phase === 'closing') this.endMoveAfter(moment);
  };

  /** "held" stays, whatever the window's owner says by now. */
  look = (): 'hidden' | 'shown' | 'held' => {
    if (this.phase === 'opening' || (this.phase === 'open' && this.above)) return 'held';
    return this.phase === 'open' ? 'shown' : 'hidden';
  };

  isGone = (): boolean => this.phase === 'gone';

  /** What is to be drawn in this window: what covers it, or else what was asked for beside it and later. */
  coverAbove = (): ReactNode => {
    if (this.phase !== 'opening' && this.phase !== 'open') return undefined;
    const isCover = ({ cover }: WindowPlace) => cover;
    return (this.latest(isCover) ?? this.below?.latest(isCover, this))?.cover;
  };

  /** Whether windows stand on one another here. */
  isStacked = (): boolean => Boolean(this.above?.above);

  /** Closes what stands here, the uppermost first. */
  clear(then: () => void): void {
    const first = this.above;
    first?.want(false);
    const stop = listenToWindows(() => {
      if (this.above === first) return;
      stop();
      then();
    });
  }

  private stays(): boolean {
    return this.isWanted && !this.isAside && (this.below?.stays() ?? true);
  }

  /** Of those that wait here, and were asked for after that one. */
  private latest(isMeant: (place: WindowPlace) => unknown, after?: WindowPlace): WindowPlace | undefined {
    let latest = after;
    for (const place of this.waiting) {
      if (isMeant(place) && place.request > (latest?.request ?? 0)) latest = place;
    }
    return latest === after ? undefined : latest;
  }

  private settle(): void {
    const stays = this.stays();
    if (this.phase === 'gone' && stays) {
      this.phase = 'waiting';
      this.below?.waiting.add(this);
      // Others that are asked for in the same breath come first.
      queueMicrotask(() => this.below?.letLatestStand());
    } else if (this.phase === 'waiting' && !stays) {
      this.below?.waiting.delete(this);
      this.phase = 'gone';
    } else if (this.phase === 'open' && !stays) {
      for (const place of [...this.waiting]) place.settle();
      if (this.above) this.above.settle();
      else this.close();
    }
  }

  private letLatestStand(): void {
    if (this.phase !== 'open' || !this.stays()) return;
    if (this.above) {
      // What others show, a screen or the system, can't step aside.
      const isFixed = this.above.onTurn !== undefined;
      if (isFixed || this.above.phase !== 'open' || !this.latest(({ cover }) => !cover, this.above)) return;
      this.above.isAside = true;
      this.above.settle();
      tellListeners();
      return;
    }
    // A cover of a window is drawn in it: that may leave at any time then, with all that it holds.
    const next = this.latest(({ cover }) => !cover || !this.below);
    if (!next) return;
    this.waiting.delete(next);
    this.above = next;
    next.phase = 'opening';
    next.move(() => {
      next.phase = 'open';
      next.letLatestStand();
      next.settle();
      this.letLatestStand();
    });
    next.onTurn?.();
    tellListeners();
  }

  private close(): void {
    this.phase = 'closing';
    this.move(() => {
      this.phase = 'gone';
      this.isAside = false;
      if (this.below) this.below.above = undefined;
      this.settle();
      this.below?.settle();
      // A screen that waited for this window leaves first: a dialog that opened before would leave in its stead.
      queueMicrotask(() => this.below?.letLatestStand());
    });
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
