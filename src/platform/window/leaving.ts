/** For where a press on "back" does nothing, as in a window that asks for an answer. */
export const stayOpen = () => {};

let isUnderWay = false;

/** Closes a window whose page the user has left. */
export function closeLeft(close: (() => void) | null | undefined): void {
  isUnderWay = true;
  try {
    close?.();
  } finally {
    isUnderWay = false;
  }
}

/** Some windows lead on when they are closed. Of those that go with their page none may take the user along. */
export const isClosingLeft = (): boolean => isUnderWay;
