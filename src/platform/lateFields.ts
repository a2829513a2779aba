import { Keyboard } from 'react-native';

/** By field: what counts the text that was typed into it. */
const unsettled = new Map<object, () => void>();
let followsKeyboard = false;

function settle(field: object): void {
  const count = unsettled.get(field);
  unsettled.delete(field);
  count?.();
}

function settleAll(): void {
  for (const field of [...unsettled.keys()]) settle(field);
}

/**
 * Takes the focus from the field, too. It would keep it, so that the next tap would not select its number and the digits
 * of another one would join it, and a list round it would take the first press for one that closes the keyboard.
 */
function leaveField(): void {
  if (unsettled.size === 0) return;
  settleAll();
  Keyboard.dismiss();
}

const isField = (target: object): target is { isFocused(): boolean } =>
  'isFocused' in target && typeof target.isFocused === 'function';

function touch({ target }: { target: object }): false {
  if (!isField(target)) leaveField();
  // Another field takes the focus itself, without closing the keyboard.
  else if (!target.isFocused()) settleAll();
  return false;
}

/**
 * Some fields count their text only when it is complete: a quantity is rounded then, and one below the minimum removes
 * its line. On a phone the loss of the focus does not tell when that is: a press takes none, an Android's "back" closes
 * the keyboard alone, and a field that goes with its page is told too late. So the text waits here until the user does
 * anything else: touches the screen elsewhere, closes the keyboard, or leaves the page or the app.
 */
export const lateFields = {
  hold(field: object, count: () => void): void {
    if (!followsKeyboard) Keyboard.addListener('keyboardDidHide', leaveField);
    followsKeyboard = true;
    unsettled.set(field, count);
  },
  settle,
  drop: (field: object): void => void unsettled.delete(field),
  settleAll,

  /** For the view round the whole app. A touch begins before what it presses is called, which so reads the new state. */
  touches: {
    onStartShouldSetResponderCapture: touch,
    /** A screen reader's press comes without a touch. */
    onClickCapture: touch,
  },
};
