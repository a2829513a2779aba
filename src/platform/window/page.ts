import { createContext } from 'react';

/** A page below a dialog that is a screen is covered. One that is hidden is behind another page, or in another tab. */
export type Sight = 'shown' | 'covered' | 'hidden';

/** Of the page that draws a window. What stands beside the pages is always shown. */
export const PageSight = createContext<Sight>('shown');

/** The windows of a page that are asked for, or have yet to leave. Until there are none the page is not frozen. */
export class PageWindows {
  /** Their page was taken away. */
  areGone = false;
  private count = 0;
  private readonly listeners = new Set<() => void>();

  constructor(private readonly outer?: PageWindows) {}

  /** Returns what takes the window out again. */
  add(): () => void {
    this.change(1);
    return () => this.change(-1);
  }

  areThere = (): boolean => this.count > 0;

  listen = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  private change(by: number): void {
    const wereThere = this.areThere();
    this.count += by;
    if (wereThere !== this.areThere()) for (const listener of [...this.listeners]) listener();
    this.outer?.change(by);
  }
}

export const WindowsOfPage = createContext<PageWindows | undefined>(undefined);
