import { Keyboard } from 'react-native';

const nothing = () => {};

/** By field, until it has lost the focus: what counts the text that was typed into it since the last count. */
const held = new Map<object, () => void>();
let followsKeyboard = false;

function countText(field: object): void {
  const count = held.get(field);
  if (!count) return;
  held.set(field, nothing);
  count();
}

function countAll(): void {
  for (const field of [...held.keys()]) countText(field);
}

/**
 * Takes the focus from the field, too. It would keep it, so that the next tap would not select its number and the digits
 * of another one would join it, and a list round it would take the first press for one that closes the keyboard.
 */
function leaveField(): void {
  if (held.size === 0) return;
  countAll();
  Keyboard.dismiss();
}

const isField = (target: object): target is { isFocused(): boolean } =>
  'isFocused' in target && typeof target.isFocused === 'function';

function touch({ target }: { target: object }): false {
  if (!isField(target)) leaveField();
  // Another field takes the focus itself, without closing the keyboard.
  else if (!target.isFocused()) countAll();
  return false;
}

/**
 * Some fields count their text only when it is complete: a quantity is rounded then, and one below the minimum removes
 * its line. On a phone the loss of the focus does not tell when that is: a press takes none, an Android's "back" closes
 * the keyboard alone, and a field that goes with its page is told too late. So the text waits here until the user does
 * anything else: touches the screen elsewhere, closes the keyboard, or leaves the page or the app.
 */
export const lateFields = {
  /** Without `count`: the field has the focus, and nothing was typed yet. */
  hold(field: object, count = nothing): void {
    if (!followsKeyboard) Keyboard.addListener('keyboardDidHide', leaveField);
    followsKeyboard = true;
    held.set(field, count);
  },
  /** For a field that has lost the focus, or has gone. */
  settle(field: object): void {
    countText(field);
    held.delete(field);
  },
  /** What was typed no longer counts. The field may still have the focus. */
  drop(field: object): void {
    if (held.has(field)) held.set(field, nothing);
  },
  countAll,

  /** For the view round the whole app. A touch begins before what it presses is called, which so reads the new state. */
  touches: {
    onStartShouldSetResponderCapture: touch,
    /** A screen reader's press comes without a touch. */
    onClickCapture: touch,
  },
};
