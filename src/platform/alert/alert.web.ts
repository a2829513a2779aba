/*
 * Shows system-like alerts in a browser with the `dialog` element. Loading the module adds one
 * style sheet and the key listeners to the page; each call of `showAlert` then builds a dialog of
 * its own, which stays in the document until one of its buttons is pressed. The key listeners
 * share no variable with it: they find an open alert by its class name.
 */
import type { ShowAlert } from './types';

const css = `
  .systemAlert { width: min(80vw, 320px); max-height: 80vh; padding: 24px 24px 12px; border: 0; border-radius: 20px;
    color: #1f1f1f; background: #fff; box-shadow: 0 8px 32px #0005; font: 15px/1.45 system-ui, sans-serif;
    box-sizing: border-box; }
  .systemAlert::backdrop { background: #0007; }
  .systemAlert h2 { margin: 0 0 12px; font-size: 19px; line-height: 1.3; font-weight: 600; }
  .systemAlert p { margin: 0 0 16px; white-space: pre-line; color: #444; }
  .systemAlert h2:empty, .systemAlert p:empty { display: none; }
  .systemAlert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; }
  .systemAlert button { min-width: 56px; min-height: 44px; padding: 0 12px; border: 0; border-radius: 22px;
    color: #0b57d0; background: none; font: inherit; font-weight: 600; cursor: pointer; }
  .systemAlert button:hover, .systemAlert button:focus-visible { background: #0b57d01a; outline: none; }
`;

function element(tag: string, text = ''): HTMLElement {
  const made = document.createElement(tag);
  // Set as text, so a message with `<b>` in it shows those characters.
  made.textContent = text;
  return made;
}

document.head.append(element('style', css));

for (const name of ['keydown', 'keyup'] as const) {
  // Capturing on `window` comes before the listeners on elements further down, and the prevented
  // default keeps the browser from closing the dialog itself.
  window.addEventListener(
    name,
    event => {
      // Only its buttons close a system dialog: neither it nor what lies under it hears the key for "back".
      if (event.key !== 'Escape' || !document.querySelector('.systemAlert')) return;
      event.preventDefault();
      event.stopPropagation();
    },
    { capture: true },
  );
}

export const showAlert: ShowAlert = (title, message, buttons = [{ text: 'OK' }]) => {
  const dialog = document.createElement('dialog');
  dialog.className = 'systemAlert';
  dialog.role = 'alertdialog';
  // An empty title leaves the message as the name: `''` and `'Saved'` give "Saved".
  dialog.ariaLabel = title || message;

  const footer = element('footer');
  for (const { text, onPress } of buttons) {
    const button = element('button', text);
    button.addEventListener('click', () => {
      // Gone before `onPress` runs, so a handler that shows another alert doesn't stack it on this
      // one, and Escape works again once no alert is left.
      dialog.close();
      dialog.remove();
      onPress?.();
    });
    footer.append(button);
  }
  dialog.append(element('h2', title), element('p', message), footer);
  document.body.append(dialog);
  // `showModal` throws for a dialog outside the document, so it has to be appended first.
  dialog.showModal();
};
