import type { ShowAlert } from './types';

const styles = {
  dialog:
    'color-scheme:light dark;max-width:min(24rem,80vw);padding:1.5rem;border:1px solid GrayText;border-radius:.75rem;font:1rem/1.4 system-ui,sans-serif;background:Canvas;color:CanvasText',
  title: 'margin:0;font-size:1.15rem',
  message: 'margin:.75rem 0 0;white-space:pre-line',
  buttons: 'display:flex;flex-wrap:wrap;justify-content:flex-end;gap:.5rem;margin-top:1.25rem',
  button: 'min-height:2.75rem;min-width:4rem;padding:0 1rem;font:inherit;cursor:pointer',
};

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
    if (message) append(dialog, 'p', styles.message, message.replace(/\r/g, '\n'));
    const row = append(dialog, 'div', styles.buttons);
    buttons.forEach((text, index) => {
      const button = append(row, 'button', styles.button, text);
      button.onclick = () => dialog.close(String(index));
      button.autofocus = index === buttons.length - 1;
    });
    dialog.returnValue = '-1';
    dialog.onclose = () => {
      dialog.remove();
      resolve(Number(dialog.returnValue));
    };
    dialog.showModal();
  });
