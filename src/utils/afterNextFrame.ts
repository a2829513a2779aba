/** Runs the work once what has changed by now is on screen. A frame's own callbacks still come before it is drawn. */
export function afterNextFrame(work: () => void): void {
  requestAnimationFrame(() => setTimeout(work));
}
