/*
 * Builds a modal dialog element by hand and answers with the button pressed. The answer travels in
 * the dialog's returnValue, and whatever closes the dialog ends in onclose, which cleans up and
 * resolves the promise.
 */
import { closeWithBack } from '../closeWithBack.web';
import type { ShowAlert } from './types';

/** The colours are those of `windowLook`, once it is known. */
const styles = {
  dialog:
    'box-sizing:border-box;width:min(24rem,calc(100vw - 2rem));padding:1.5rem;border:0;border-radius:.75rem;font:1rem/1.4 -apple-system,BlinkMacSystemFont,"Segoe UI",Roboto,Helvetica,Arial,sans-serif;background:var(--app-surface,Canvas);color:var(--app-text,CanvasText);box-shadow:0 .5rem 2rem #0006',
  title: 'margin:0;font-size:1.125rem;line-height:1.35',
  message: 'margin:.5rem 0 0;white-space:pre-line',
  buttons: 'display:flex;flex-wrap:wrap;justify-content:flex-end;gap:.5rem;margin-top:1.25rem',
  button:
    'min-height:2.75rem;min-width:5rem;padding:0 1.25rem;border-radius:.25rem;font:inherit;font-weight:600;cursor:pointer;border:1px solid var(--app-line,GrayText);background:none;color:var(--app-accent,CanvasText)',
  welcome: 'border-color:transparent;background:var(--app-accent,CanvasText);color:var(--app-onAccent,Canvas)',
};

/**
 * The text is set as textContent, so markup in a title or message is shown as it is written and
 * not parsed.
 */
function append<Tag extends keyof HTMLElementTagNameMap>(parent: Element, tag: Tag, style: string, text = '') {
  const element = document.createElement(tag);
  element.style.cssText = style;
  element.textContent = text;
  parent.append(element);
  return element;
}

export const showAlert: ShowAlert = (title, message, buttons = ['OK']) =>
  new Promise((resolve) => {
    const dialog = append(document.body, 'dialog', styles.dialog);
    dialog.role = 'alertdialog';
    dialog.ariaLabel = title;
    append(dialog, 'h2', styles.title, title);
    // The style's pre-line keeps \n as a line break, so 'a\rb' is shown on two lines.
    if (message) append(dialog, 'p', styles.message, message.replace(/\r/g, '\n'));
    const row = append(dialog, 'div', styles.buttons);
    buttons.forEach((text, index) => {
      // The last button is the welcome one: it is filled with colour and has the focus when the
      // dialog opens.
      const isWelcome = index === buttons.length - 1;
      const button = append(row, 'button', `${styles.button};${isWelcome ? styles.welcome : ''}`, text);
      button.onclick = () => dialog.close(String(index));
      button.autofocus = isWelcome;
    });
    // Stays in place when the dialog is closed without a value, by Escape or by the callback
    // below. A press on the first of two buttons overwrites it with '0'.
    dialog.returnValue = '-1';
    const leaveBack = closeWithBack(() => dialog.close());
    dialog.onclose = () => {
      leaveBack();
      dialog.remove();
      resolve(Number(dialog.returnValue));
    };
    // Comes last, since the dialog has to be in the document by then and the focus goes to the
    // button already marked with autofocus.
    dialog.showModal();
  });
